import {openEnding, type EndingTools} from './ending';
import {loading, next, type Phase, type PhaseEvent} from './phase';

it('a closed test is sent seldom while nothing helps, and soon when the connection is back', async () => {
  jest.useFakeTimers();
  let phase: Phase = {...loading, countdown: 60};
  const move = (event: PhaseEvent) => {
    const before = phase;
    phase = next(phase, event);
    return phase !== before;
  };
  const test = {
    phase: () => phase,
    move,
    writeDraft: jest.fn(),
    noteRefusals: jest.fn(),
    isRefusedForGood: () => false,
    name: () => 'Rivers',
    end: () => move({type: 'submitted'}),
  };
  const submit = jest.fn(() => Promise.reject<void>(new Error('Network Error')));
  const ending = openEnding({
    test: test as unknown as EndingTools['test'],
    inTurn: step => step(),
    parts: () => [],
    submit,
  });
  const minutes = (count: number) => jest.advanceTimersByTimeAsync(count * 60_000);
  ending.timeOver();
  await minutes(12);
  expect(submit.mock.calls.length).toBeLessThan(10);
  void ending.tryAgain(); // the line carries nothing yet
  await minutes(0);
  submit.mockResolvedValue();
  await minutes(0.5);
  expect(phase.isSubmitted).toBe(true);
  jest.useRealTimers();
});
