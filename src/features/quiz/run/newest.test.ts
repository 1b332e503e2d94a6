import type {QuizQuestion} from '@/contract/quiz';

import {newest} from './newest';

it.each([
  ['a b', 'a 😀 b', true],
  ['Why? ????', 'Why? 😀', true],
  ['So \uFFFD', 'So 😀', true],
  ['<p>So 😀</p>', 'So 😀', true],
  ['5', '-5', false],
  ['3.5', '35', false],
])('the school has "%s" where this phone sent "%s": its newer text counts: %s', (...row) => {
  const [stored, sent, counts] = row;
  const question = {
    id: 4,
    questiontypeid: 1,
    studentQuizQuestionAnswer: {option_contents: stored},
  } as QuizQuestion;
  const kept = {4: 'newer'};
  expect(newest(kept, {4: [sent]}, [question])).toEqual(counts ? kept : {});
});
