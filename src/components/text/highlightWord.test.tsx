import {render, screen} from '@testing-library/react-native';

import {highlightWord} from './highlightWord';

it('marks every word of the search, also within words and with signs that patterns know', () => {
  render(<>{highlightWord('Fees (2nd term): pay the fee', 'fee (2nd  ')}</>);
  const marked = screen.getAllByText(/^(fee|\(2nd)$/i).map(({props}) => props.children);
  expect(marked).toEqual(['Fee', '(2nd', 'fee']);
  expect(screen.getByText('Fees (2nd term): pay the fee')).toBeTruthy();
  render(<>{highlightWord('Teacher’s Day 2026–27', "teacher's 26-")}</>);
  expect(screen.getAllByText(/^(teacher.s|26.)$/i)).toHaveLength(2);
});

it.each([undefined, '', ' '])('gives the text back for the search %j', search =>
  expect(highlightWord('Fees', search)).toBe('Fees'),
);
