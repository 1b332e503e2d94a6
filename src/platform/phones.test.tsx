import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {AccessibilityInfo, Platform, Text} from 'react-native';
import {Provider} from 'react-redux';

import {PopupLayer} from '@/components/popups/PopupLayer';
import {LiveText} from '@/components/text/LiveText';
import {store} from '@/Store/store';

import {afterPopups} from './openPopups';
import {Slider} from './Slider';

beforeEach(() => {
  jest.useFakeTimers();
  jest.replaceProperty(Platform, 'OS', 'ios');
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

it('closes pop-ups one by one, the uppermost first, before the screens go', async () => {
  render(
    <Provider store={store}>
      <PopupLayer visible>
        <Text>Menu</Text>
        <PopupLayer visible>
          <Text>Question</Text>
        </PopupLayer>
      </PopupLayer>
    </Provider>,
  );
  // each opens a frame after the one beneath it
  await act(() => jest.advanceTimersByTimeAsync(100));
  await act(() => jest.advanceTimersByTimeAsync(100));
  const seen: string[][] = [];
  const look = () =>
    seen.push(['Menu', 'Question'].filter(text => screen.queryByText(text) !== null));
  look();
  await act(async () => {
    void afterPopups(() => seen.push(['signed out']));
  });
  look();
  await act(() => jest.advanceTimersByTimeAsync(100));
  look();
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(seen).toEqual([['Menu', 'Question'], ['Menu'], [], ['signed out']]);
});

it('lets VoiceOver move a slider in steps that stay within it', () => {
  const onSlide = jest.fn();
  const step = {onSlideStart: jest.fn(), onSlide, onSlideComplete: jest.fn()};
  const slider = {label: 'Position', valueText: '', maximum: 200, colours: ['', ''] as never};
  const {rerender} = render(<Slider {...slider} {...step} value={12.4} />);
  const move = (actionName: string) =>
    fireEvent(screen.getByRole('adjustable'), 'accessibilityAction', {nativeEvent: {actionName}});
  move('increment');
  move('decrement');
  rerender(<Slider {...slider} {...step} value={3} />);
  move('decrement');
  expect(onSlide.mock.calls).toEqual([[22], [2], [0]]);
});

it('speaks a text when it appears and when it changes, not each time it renders', () => {
  const {rerender} = render(<LiveText>Not sent</LiveText>);
  for (const text of ['Not sent', 'No connection']) {
    act(() => jest.runAllTimers());
    rerender(<LiveText>{text}</LiveText>);
  }
  act(() => jest.runAllTimers());
  const {calls} = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mock;
  expect(calls.map(([text]) => text)).toEqual(['Not sent', 'No connection']);
});

it('measures a phone that lies on its side as one that stands', () => {
  jest.isolateModules(() => {
    const {Dimensions} = jest.requireActual<typeof import('react-native')>('react-native');
    jest
      .spyOn(Dimensions, 'get')
      .mockReturnValue({width: 874, height: 414, scale: 1, fontScale: 1});
    const {screenWidth, screenHeight} =
      jest.requireActual<typeof import('@/styling/responsive')>('@/styling/responsive');
    expect([screenWidth, screenHeight]).toEqual([414, 874]);
  });
});

it('Android answers every alert, also one that another would replace, that came while the app was away or that a panel covers', () => {
  jest.isolateModules(() => {
    const phone = jest.requireActual<typeof import('react-native')>('react-native');
    jest.replaceProperty(phone.Platform, 'OS', 'android');
    const listen = jest.spyOn(phone.AppState, 'addEventListener');
    const shown = jest.spyOn(phone.Alert, 'alert').mockImplementation();
    const {showDialog} = jest.requireActual<typeof import('./alert')>('./alert');
    const {Cover} = jest.requireActual<typeof import('./Cover')>('./Cover');
    const library = jest.requireActual<typeof import('@testing-library/react-native/pure')>(
      '@testing-library/react-native/pure',
    );
    const panel = library.render(<Cover onBack={jest.fn()}>{null}</Cover>);
    const answer = jest.fn();
    showDialog({message: 'Pay again?', buttons: [{text: 'Yes', onPress: answer}]});
    showDialog({message: 'Not confirmed'});
    listen.mock.lastCall?.[1]('active');
    panel.UNSAFE_getByType(phone.Modal).props.onShow();
    const titles = () => shown.mock.calls.map(([text]) => text);
    expect(titles()).toEqual(['Pay again?', 'Pay again?', 'Pay again?']);
    // All of its pictures may stand: a second answer counts for nothing.
    shown.mock.calls.forEach(([, , buttons]) => buttons?.[0]?.onPress?.());
    expect(titles().slice(3)).toEqual(['Not confirmed']);
    expect(answer).toHaveBeenCalledTimes(1);
  });
});
