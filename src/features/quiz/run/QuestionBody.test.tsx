import {fireEvent, render, screen} from '@testing-library/react-native';

import {openAddress} from '@/platform/openAddress';
import {FontFamily} from '@/styling/variables';

import {QuestionBody} from './QuestionBody';

jest.mock('@/platform/openAddress', () => ({openAddress: jest.fn()}));

it('what is only read keeps its bold words and its links', () => {
  const question = {
    id: 1,
    questiontypeid: 2,
    question_content: '<p>Which is <b>not</b> true?</p>',
    optionlist: [
      {id: 1, option_value: '<p><b>Both</b>, see <a href="https://x.example/a">this page</a></p>'},
    ],
  };
  render(<QuestionBody question={question} answer="" takes="choice" />);
  for (const word of ['not', 'Both']) {
    expect(screen.getByText(word)).toHaveStyle({fontFamily: FontFamily.sfBold});
  }
  fireEvent.press(screen.getByText('this page'));
  expect(openAddress).toHaveBeenCalledWith('https://x.example/a');
});
