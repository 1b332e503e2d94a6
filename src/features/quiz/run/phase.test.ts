import {isOpen, isTooLate, loading, next, type Phase, type PhaseEvent} from './phase';

const started = (seconds: number, lateSince?: number): PhaseEvent => ({
  type: 'started',
  seconds,
  lateSince,
});
const timeOver: PhaseEvent = {type: 'timeOver', now: 9};
const extended = (seconds: number): PhaseEvent => ({type: 'extended', seconds});
const failed: PhaseEvent = {type: 'failed', reason: 'No', hasArrived: false};
const submitted: PhaseEvent = {type: 'submitted'};
const left: PhaseEvent = {type: 'left'};

const open = {isClosed: false, isSubmitted: false, lateSince: undefined, reason: ''};
const closed = {isClosed: true, isSubmitted: false, lateSince: 9, reason: ''};

type Case = [name: string, events: PhaseEvent[], result: Partial<Phase>, takesAnswers?: boolean];
const cases: Case[] = [
  ['opens with its paper', [started(60)], open, true],
  ['closes when its time is over', [started(60), timeOver], closed],
  [
    'says why it could not be handed in',
    [started(60), timeOver, failed],
    {...closed, reason: 'No'},
  ],
  ['opens again with more time', [started(60), timeOver, failed, extended(90)], open, true],
  ['stays closed by time that it had', [started(60), timeOver, extended(60)], closed],
  ['stays closed when its paper comes anew', [started(60), timeOver, started(5)], closed],
  ['hears of no more time while it loads', [extended(90)], {countdown: undefined}],
  ['hears of none once it is submitted', [started(60), submitted, extended(90)], {countdown: 60}],
  ['hears of none behind another screen', [started(60), timeOver, left, extended(90)], closed],
  ['tries no more behind another screen', [started(60), timeOver, left, failed], closed],
  ['is late since its first end', [started(-5, 3), timeOver], {...closed, lateSince: 3}],
  ['is late no more while the school gives time', [started(60, 3)], open, true],
];

it.each(cases)('a test %s', (_, events, result, takesAnswers = false) => {
  const phase = events.reduce(next, loading);
  expect(phase).toMatchObject(result);
  expect(isOpen(phase)).toBe(takesAnswers);
});

it('a test that came too late is in time once the school has given more', () => {
  const late = next(loading, started(-5));
  expect([late, next(late, extended(90))].map(isTooLate)).toEqual([true, false]);
});
