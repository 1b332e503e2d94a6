/*
 * Drives `ActionHeader` as a user would, inside a small list that holds the search text and
 * filters its rows by it. The header itself keeps whether the search is open, so the test follows
 * both: opening hides title and way back, typing narrows the rows, closing restores them all.
 */
import {render, screen, userEvent} from '@testing-library/react-native';
import {useState} from 'react';
import {Text} from 'react-native';

import {matchesText} from '@/lib/matchesText';

import {ActionHeader} from './ActionHeader';

const circulars = [{title: 'Winter Holidays'}, {title: 'Sports Day'}];

function List({goBack}: {goBack: () => void}) {
  const [text, setText] = useState('');
  return (
    <>
      <ActionHeader
        heading="Circulars"
        navigation={{goBack}}
        onSearch
        value={text}
        onChangeText={setText}
        closeSearch={() => setText('')}
        onFilterPress={() => undefined}
        hideFilter
      />
      {circulars
        .filter(circular => matchesText(circular, ['title'], text))
        .map(({title}) => (
          <Text key={title}>{title}</Text>
        ))}
    </>
  );
}

it('searches in the bar until the cross brings title and list back', async () => {
  const goBack = jest.fn();
  render(<List goBack={goBack} />);
  // `hideFilter` wins although `onFilterPress` is given.
  expect(screen.queryByRole('button', {name: 'Filter'})).toBeNull();

  await userEvent.press(screen.getByRole('button', {name: 'Search'}));
  expect(screen.queryByText('Circulars')).toBeNull();
  expect(screen.queryByRole('button', {name: 'Back'})).toBeNull();
  // The leading space and the small letter must not keep 'Sports Day' from matching.
  await userEvent.type(screen.getByPlaceholderText('Search here'), ' sports');
  expect(screen.getByText('Sports Day')).toBeTruthy();
  expect(screen.queryByText('Winter Holidays')).toBeNull();

  await userEvent.press(screen.getByRole('button', {name: 'Close search'}));
  expect(screen.getByText('Winter Holidays')).toBeTruthy();
  await userEvent.press(screen.getByText('Circulars'));
  await userEvent.press(screen.getByRole('button', {name: 'Back'}));
  // One call comes from the title, which leads back as well, and one from the arrow.
  expect(goBack).toHaveBeenCalledTimes(2);
});
