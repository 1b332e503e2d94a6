import {render, screen, userEvent} from '@testing-library/react-native';
import {Text} from 'react-native';

import {SearchLine} from './SearchLine';
import {useSearchLine} from './useSearchLine';

function Line() {
  const {search, line} = useSearchLine();
  return (
    <>
      <SearchLine {...line} placeholder="Search here" button={<Text>Filter</Text>}>
        <Text>All tasks</Text>
      </SearchLine>
      <Text>{search ? `Tasks with ${search}` : 'Every task'}</Text>
    </>
  );
}

it('takes the place of the title, not of the button, and finds everything again once it is closed', async () => {
  render(<Line />);
  await userEvent.press(screen.getByRole('button', {name: 'Search'}));
  expect(screen.queryByText('All tasks')).toBeNull();
  screen.getByText('Filter');
  await userEvent.type(screen.getByPlaceholderText('Search here'), 'atlas');
  screen.getByText('Tasks with atlas');
  await userEvent.press(screen.getByRole('button', {name: 'Close search'}));
  screen.getByText('Every task');
  await userEvent.press(screen.getByRole('button', {name: 'Search'}));
  expect(screen.getByPlaceholderText('Search here')).toHaveDisplayValue('');
});
