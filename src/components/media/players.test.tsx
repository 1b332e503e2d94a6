/*
 * Checks how times are written, which addresses count as YouTube links, and how `FilmView` behaves
 * with a mocked `useVideo`. The mock never changes by itself: a test plays the part of the player
 * by rendering again with another state.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';

import {mediaTime} from '@/lib/mediaTime';
import {youTubeId} from '@/lib/youTube';
import {useVideo} from '@/platform/video';

import {FilmView} from './FilmView';

// Fractions are cut off, not rounded, and minutes run on past an hour: 6005 is 100 * 60 + 5.
it.each([
  [0, '00:00'],
  [59.9, '00:59'],
  [125.5, '02:05'],
  [3600, '60:00'],
  [6005, '100:05'],
])('shows %d seconds as %s', (seconds, text) => expect(mediaTime(seconds)).toBe(text));

// An id has exactly 11 characters, so the one ending in '-12' fails with 10. The host must stand
// at the start of the address, and the match minds upper case.
it.each([
  ['https://www.youtube.com/watch?v=abc_EFG-123&t=30s', true],
  ['https://m.youtube.com/watch?list=x&v=abc_EFG-123', true],
  ['youtu.be/abc_EFG-123', true],
  ['http://youtube.com/embed/abc_EFG-123?start=4', true],
  ['https://www.youtube.com/watch?v=abc_EFG-12', false],
  ['HTTPS://www.youtube.com/watch?v=abc_EFG-123', false],
  ['https://evil.example/?u=https://youtu.be/abc_EFG-123', false],
  ['https://youtu.be.evil.example/abc_EFG-123', false],
  ['', false],
])('%s leads to YouTube: %s', (address, isFilm) =>
  expect(youTubeId(address)).toBe(isFilm ? 'abc_EFG-123' : undefined),
);

describe('a film', () => {
  // Shared by all renders, so calls add up within a test until `clearAllMocks` resets them.
  const player = {play: jest.fn(), pause: jest.fn(), seek: jest.fn()};
  // Sets what `useVideo` returns before the element renders, so every change of state needs a new
  // call. A `failedUrl` also makes the film fail.
  const show = (isPlaying: boolean, failedUrl?: string) => {
    jest.mocked(useVideo).mockReturnValue({
      ...player,
      isPlaying,
      isWaiting: false,
      hasFailed: Boolean(failedUrl),
      currentTime: 12,
      duration: 90,
      picture: null,
    });
    return <FilmView url={failedUrl ?? 'https://school.example/film.mp4'} corner={null} />;
  };
  // The clock must be faked before a render starts the timer that hides the controls.
  beforeEach(() => {
    jest.useFakeTimers();
    jest.clearAllMocks();
  });
  afterEach(() => jest.useRealTimers());

  it('is silent while its slider moves and then goes on as before', () => {
    const {rerender} = render(show(true));
    // The render in the middle stands for the pause taking effect; what was remembered at the
    // start of the slide has to survive it.
    const slide = () => {
      const slider = screen.getByLabelText('Position');
      fireEvent(slider, 'slidingStart');
      fireEvent(slider, 'valueChange', 40);
      rerender(show(false));
      fireEvent(screen.getByLabelText('Position'), 'slidingComplete');
    };
    slide();
    expect(player.seek).toHaveBeenCalledWith(40);
    expect(player.pause).toHaveBeenCalledTimes(1);
    expect(player.play).toHaveBeenCalledTimes(1);
    // This slide begins with the film paused, so the count of `play` stays at 1.
    slide();
    expect(player.play).toHaveBeenCalledTimes(1);
  });

  // The number is how many links are expected: one for a web address, none for a file on the
  // device.
  it.each([
    ['https://school.example/film.avi', 1],
    ['file:///cache/film.avi', 0],
  ])('that cannot be played leaves %s to the browser: %d', (url, links) => {
    render(show(false, url));
    expect(screen.queryAllByText('Open in browser')).toHaveLength(links);
  });

  // 2000 ms is exactly the delay in `FilmView`; the 9000 ms after the pause show that no timer is
  // left.
  it('loses its controls only while it runs', () => {
    const {rerender} = render(show(true));
    act(() => jest.advanceTimersByTime(2000));
    expect(screen.queryByRole('button', {name: 'Pause'})).toBeNull();
    rerender(show(false));
    act(() => jest.advanceTimersByTime(9000));
    fireEvent.press(screen.getByRole('button', {name: 'Play'}));
    expect(player.play).toHaveBeenCalled();
  });
});
