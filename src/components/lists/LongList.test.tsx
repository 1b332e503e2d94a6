import {act, render, screen} from '@testing-library/react-native';
import {Text, type ViewProps} from 'react-native';

import {LongList} from './LongList';

it('takes the size of a row that has just gone', async () => {
  const list = (rows: string[]) => (
    <LongList data={rows} renderItem={({item}) => <Text>{item}</Text>} />
  );
  const {rerender} = render(list(['Rivers', 'Cities']));
  const row = (await screen.findByText('Cities')).parent!.parent!.props as ViewProps;
  await act(async () => rerender(list(['Rivers'])));
  const layout = {x: 0, y: 0, width: 300, height: 50};
  expect(() => row.onLayout!({nativeEvent: {layout}} as never)).not.toThrow();
});

it('renders every row, also those without an id or with the same one', async () => {
  const rows = [{id: 7}, {id: 7}, {}, {}, {id: 8}];
  render(
    <LongList<{id?: number}>
      data={rows}
      keyExtractor={({id}) => String(id)}
      renderItem={({index}) => <Text>{`Row ${index}`}</Text>}
    />,
  );
  await screen.findByText('Row 0');
  expect(screen.getAllByText(/^Row/)).toHaveLength(rows.length);
});
