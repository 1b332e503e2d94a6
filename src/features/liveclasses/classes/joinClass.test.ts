/*
 * Runs `joinClass` through a table of lessons and checks which one way out it takes: the SDK, a
 * web address or a dialog. The platform modules are mocked, while `classAddress` is the real one,
 * so the rows also test how an address is found within a teacher's text. Each way out becomes one
 * text in `steps`, which is compared with the expected one.
 */
import type {LiveClassRecord} from '@/contract/liveclasses';
import {showDialog} from '@/platform/alert';
import {hasMeetingSdk, joinMeeting} from '@/platform/meeting';
import {openAddress} from '@/platform/openAddress';

import {joinClass} from './joinClass';

jest.mock('@/platform/alert', () => ({showDialog: jest.fn()}));
// Answers true, as if the address had been opened, so that no dialog follows. A dialog in the
// results thus means that no address was tried.
jest.mock('@/platform/openAddress', () => ({openAddress: jest.fn(async () => true)}));
jest.mock('@/platform/meeting', () => ({hasMeetingSdk: jest.fn(), joinMeeting: jest.fn()}));

/**
 * The blank inside is deliberate: it must survive, while " Passcode: 77" after it is cut off.
 */
const address = 'https://school.example/class?pwd=a b';
const meeting = 'https://meet.google.com/abc-defg';

// Each row has a name, the lesson, how the SDK behaves and the one expected step. An empty third
// entry means that there is no SDK.
test.each<[string, LiveClassRecord, {sdk?: 'joins' | 'refuses'}, string]>([
  ['by number', {zoom_meeting_number: '123 456\t78'}, {sdk: 'joins'}, 'SDK 12345678'],
  [
    'a number of blanks',
    {zoom_meeting_number: '  ', meeting_url: address},
    {sdk: 'joins'},
    address,
  ],
  [
    'a refused number with an address',
    {zoom_meeting_number: '1', meeting_url: address},
    {sdk: 'refuses'},
    address,
  ],
  ['a refused number alone', {zoom_meeting_number: '1'}, {sdk: 'refuses'}, 'error!'],
  ['a number without an SDK', {zoom_meeting_number: '1', meeting_url: address}, {}, address],
  ['without its beginning', {meeting_url: 'meet.google.com/abc-defg'}, {}, meeting],
  [
    'within an invitation',
    {meeting_url: `Science, class 9\nJoin here: <${meeting}>.\nOr dial +91 22 1234 (PIN: 12)`},
    {},
    meeting,
  ],
  ['with a full stop after it', {meeting_url: `Please join ${meeting}.`}, {}, meeting],
  ['in Hindi', {meeting_url: `लिंक: ${meeting}।`}, {}, meeting],
  ['with its code behind it', {meeting_url: `${address} Passcode: 77`}, {}, address],
  ['with its number behind it', {meeting_url: `${meeting} Meeting ID: 4`}, {}, meeting],
  ['with its code below', {meeting_url: `${meeting}\nPasscode: 12`}, {}, meeting],
  ['so without its beginning', {meeting_url: 'meet.google.com/abc-defg\nCode: 1'}, {}, meeting],
  ['no address', {meeting_url: 'ask your teacher'}, {}, 'Error Joining'],
  ['nothing', {meeting_url: '  '}, {}, 'Error Joining'],
])('Joining a class: %s', async (_, lesson, {sdk}, expected) => {
  // The mocks are shared by all rows, so calls of the row before would otherwise be counted again.
  // Clearing leaves the implementations from the factories in place.
  jest.clearAllMocks();
  const steps: string[] = [];
  jest.mocked(hasMeetingSdk).mockReturnValue(Boolean(sdk));
  // A refusal throws before anything is noted, so only what `joinClass` does afterwards shows up
  // in `steps`.
  jest.mocked(joinMeeting).mockImplementation(async ({number}) => {
    if (sdk === 'refuses') {
      throw new Error('refused');
    }
    steps.push(`SDK ${number}`);
  });
  await joinClass(lesson, 'Aarav');
  // An opened address is noted by its text and a dialog by its title.
  steps.push(
    ...jest.mocked(openAddress).mock.calls.map(([opened]) => opened ?? ''),
    ...jest.mocked(showDialog).mock.calls.map(([{title = ''}]) => title),
  );
  // Comparing the whole list also proves that nothing else happened, such as an address opened
  // after the SDK had joined.
  expect(steps).toEqual([expected]);
});
