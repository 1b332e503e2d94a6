/*
 * Runs the map screen against mocked position, address, pupil and save functions, to pin down
 * which place is saved and which address is shown when answers come late or not at all. The late
 * helper holds an answer back until a test gives it, so a choice can be made in between.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {Provider} from 'react-redux';

import type {AppNavigation} from '@/navigation/params';
import {readPosition} from '@/platform/readPosition';
import {addressOfPlace} from '@/services/places';
import {selectedHome} from '@/Store/selectedHome';
import {store} from '@/Store/store';

import {updateStudentLocation} from './studentLocationService';
import StudentLocationUpdate from './StudentLocationUpdate';

// Draws nothing, so the tests need no native map; place and address are checked through the save
// call and the text.
jest.mock('@/platform/Map', () => ({Map: () => null}));
jest.mock('@/platform/readPosition', () => ({readPosition: jest.fn()}));
jest.mock('@/services/places', () => ({addressOfPlace: jest.fn()}));
jest.mock('@/Store/selectedHome', () => ({selectedHome: jest.fn()}));
jest.mock('./studentLocationService', () => ({updateStudentLocation: jest.fn()}));

/**
 * Differs from the stored home of 30.5 and 78.5, so a saved place shows where it came from.
 */
const own = {latitude: 30.34, longitude: 78.06, accuracy: 20};
/**
 * The async act lets promises started by the press settle before the next step.
 */
const press = (name: string) => act(async () => void fireEvent.press(screen.getByText(name)));

/** An answer that comes when it is told to. */
const late = <Answer,>() => {
  // Set at once, since a Promise runs its executor while it is being built.
  let tell: (answer: Answer) => void;
  const answer = new Promise<Answer>(resolve => (tell = resolve));
  return {answer, give: (given: Answer) => act(async () => tell(given))};
};
const open = async () => {
  render(
    <Provider store={store}>
      <StudentLocationUpdate
        navigation={{goBack: jest.fn()} as unknown as AppNavigation}
        route={{name: 'StudentLocationUpdate', key: '', params: undefined}}
      />
    </Provider>,
  );
  // Gives the mocked pupil and any position or address that is ready time to arrive.
  await act(async () => undefined);
};

beforeEach(() => {
  // Clears the recorded calls but not the mocked answers, so each test sets those it relies on.
  jest.clearAllMocks();
  jest.mocked(selectedHome).mockResolvedValue({
    studentprofileid: 7,
    latitude: 30.5,
    longitude: 78.5,
  });
  // Never settles, so a save stops at the call and no success or failure handling runs.
  jest.mocked(updateStudentLocation).mockReturnValue(new Promise(() => undefined));
});

it('saves the chosen place, whatever the phone finds out later', async () => {
  const position = late<typeof own>();
  jest.mocked(readPosition).mockReturnValue(position.answer);
  jest.mocked(addressOfPlace).mockResolvedValue('Home Street');
  await open();
  await press('View Last Location');
  // The phone's position arrives after the choice and must not replace it.
  await position.give(own);
  await press('Update Location');
  // Longitude comes before latitude in this call.
  expect(updateStudentLocation).toHaveBeenCalledWith(7, 78.5, 30.5);
  expect(screen.getByText(/Last Location : Home Street/)).toBeTruthy();
});

it('shows no address of the place before', async () => {
  jest.mocked(readPosition).mockResolvedValue(own);
  const address = late<string>();
  // Only the first lookup, the one for the phone's own position, gets this late answer.
  jest.mocked(addressOfPlace).mockReturnValueOnce(address.answer);
  await open();
  // From here on lookups fail, so the chosen home has no address of its own.
  jest.mocked(addressOfPlace).mockRejectedValue(new Error('no answer'));
  await press('View Last Location');
  await address.give('Own Street');
  // The text ends after the colon: the late Own Street belongs to the former place and is left
  // out.
  expect(screen.getByText('Last Location :')).toBeTruthy();
});

// Without a position and without a choice there is no place, so save ends in an alert.
it.each(['refused', 'unknown'] as const)('sends nothing while the place is %s', async failure => {
  jest.mocked(readPosition).mockResolvedValue(failure);
  await open();
  await press('Update Location');
  expect(updateStudentLocation).not.toHaveBeenCalled();
});
