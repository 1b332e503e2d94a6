import {render, screen, userEvent} from '@testing-library/react-native';
import {Text} from 'react-native';

import {ListBody} from './ListBody';

const empty = {imgSource: 1, heading: 'No Circulars right now!'};
const show = (props: Partial<Parameters<typeof ListBody<string>>[0]>) =>
  render(
    <ListBody
      rows={undefined}
      empty={empty}
      renderRow={title => <Text>{title}</Text>}
      {...props}
    />,
  );

it('says that it loads, and what it has when it has nothing', () => {
  const {rerender} = show({busy: true});
  expect(screen.getByRole('progressbar', {name: 'Loading'})).toBeBusy();
  expect(screen.queryByText('No Circulars right now!')).toBeNull();
  rerender(<ListBody rows={[]} empty={empty} renderRow={() => <Text />} />);
  expect(screen.getByText('No Circulars right now!')).toBeTruthy();
});

it('never shows a failure as an empty list, and tries again', async () => {
  const reload = jest.fn();
  show({rows: [], failure: new Error('no reply'), reload});
  expect(screen.queryByText('No Circulars right now!')).toBeNull();
  await userEvent.press(screen.getByRole('button', {name: 'Try Again'}));
  expect(reload).toHaveBeenCalled();
});

it('keeps the stored rows after a failure and says so', async () => {
  show({rows: ['Sports Day'], failure: new Error('no reply')});
  expect(await screen.findByText('Sports Day')).toBeTruthy();
  expect(screen.getByText(/Cannot connect to the server/)).toBeTruthy();
});

it('shows why a search finds nothing among stored rows, but a free day of a known week as free', () => {
  const failure = new Error('no reply');
  show({rows: [], hasRows: true, failure});
  expect(screen.queryByText('No Circulars right now!')).toBeNull();
  expect(screen.getByText(/no internet connection/)).toBeTruthy();
  show({rows: [], isWhole: true, failure});
  expect(screen.getByText('No Circulars right now!')).toBeTruthy();
  expect(screen.getByText(/Cannot connect to the server/)).toBeTruthy();
});
