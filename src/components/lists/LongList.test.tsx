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
