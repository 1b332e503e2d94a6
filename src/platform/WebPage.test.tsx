import {act, fireEvent, render, screen, userEvent} from '@testing-library/react-native';
import {Linking, Text} from 'react-native';
import type {ReactNode} from 'react';
import type {WebViewProps} from 'react-native-webview';

import {showToast} from './toast';

const mockWebView = jest.fn((_: WebViewProps): ReactNode => null);
jest.mock('react-native-webview', () => ({WebView: (props: WebViewProps) => mockWebView(props)}));
jest.mock('./toast', () => ({showToast: jest.fn()}));
jest.mock('expo-application', () => ({applicationId: 'example.tavlora.app'}));

const {WebPage} = jest.requireActual<typeof import('./WebPage')>('./WebPage');

beforeEach(() => mockWebView.mockClear());

const html = ' ';
test.each([
  // An iPhone takes what has no host for a file, and ends the app.
  ['', {html}],
  ['about:blank', {html}],
  ['track.school.example', {html}],
  ['https://', {html}],
  ['http:///bus', {html}],
  ['https://track.school.example/bus?no=4', {uri: 'https://track.school.example/bus?no=4'}],
  ['http://track.school.example/bus?no=4', {uri: 'https://track.school.example/bus?no=4'}],
  [
    'https://www.youtube.com/embed/M7lc1UVf-VE',
    {
      uri: 'https://www.youtube.com/embed/M7lc1UVf-VE',
      headers: {Referer: 'https://example.tavlora.app'},
    },
  ],
])('the address "%s" is opened as %j', (address, source) => {
  render(<WebPage address={address} title="Page" />);
  expect(mockWebView.mock.lastCall?.[0].source).toEqual(source);
});

test('a page whose process the phone has ended gives way to a reason, and opens anew', async () => {
  const onLoaded = jest.fn();
  const {rerender} = render(
    <WebPage address="https://school.example" title="Report" onLoaded={onLoaded} />,
  );
  const first = mockWebView.mock.lastCall![0];
  act(() => first.onRenderProcessGone?.({} as never));
  expect(screen.getByText('This page could not be loaded.')).toBeTruthy();
  expect(onLoaded).toHaveBeenLastCalledWith(false);
  await userEvent.press(screen.getByRole('button', {name: 'Try Again'}));
  // An iPhone tells it once more of the web view that has gone.
  act(() => first.onContentProcessDidTerminate?.({} as never));
  expect(screen.queryByText('This page could not be loaded.')).toBeNull();

  act(() => mockWebView.mock.lastCall![0].onRenderProcessGone?.({} as never));
  expect(screen.getByText('This page could not be loaded.')).toBeTruthy();
  rerender(<WebPage address="https://school.example/next" title="Report" />);
  expect(screen.queryByText('This page could not be loaded.')).toBeNull();
});

test("a link out of a bank's page is refused before it opens its app, once, and a missing app is told", async () => {
  render(<WebPage address="https://bank.example" title="Payment" opensApps />);
  const open = jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('no app'));
  const link = {url: 'upi://pay?am=5'} as never;
  expect(mockWebView.mock.lastCall![0].onShouldStartLoadWithRequest!(link)).toBe(false);
  expect(open).not.toHaveBeenCalled();
  await act(() => new Promise(resolve => setTimeout(resolve, 10)));
  expect(open.mock.calls).toEqual([['upi://pay?am=5']]);
  expect(showToast).toHaveBeenCalledTimes(1);
});

test('any other page opens an app only for somebody who taps', async () => {
  jest.useFakeTimers();
  render(<WebPage address="https://bus.example" title="Live Tracking" />);
  const open = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue(true);
  const follow = (url: string) => {
    const link = {url} as never;
    expect(mockWebView.mock.lastCall![0].onShouldStartLoadWithRequest!(link)).toBe(false);
    jest.advanceTimersByTime(10_000);
  };
  follow('upi://pay?am=1');
  fireEvent(screen.getByLabelText('Live Tracking'), 'touchStart');
  follow('tel:112');
  follow('upi://pay?am=2');
  expect(open.mock.calls).toEqual([['tel:112']]);
  jest.useRealTimers();
});

describe('a page that never tells that it has loaded', () => {
  beforeEach(() => {
    jest.useFakeTimers();
    mockWebView.mockImplementation(({renderLoading}) => renderLoading!());
  });
  afterEach(() => {
    jest.useRealTimers();
    mockWebView.mockImplementation(() => null);
  });
  const payment = {formBody: 'order=7', failure: <Text>Not opened again</Text>};

  test.each([
    ['has come whole', 1, {}, 'Try Again'],
    ['stands still', 0.5, {}, 'Try Again'],
    ['has come whole, for a payment,', 1, payment, 'Not opened again'],
  ])('gives way to a reason when it %s', (_, progress, more, shown) => {
    render(<WebPage address="https://school.example" title="Page" {...more} />);
    const step = (share: number) =>
      act(() =>
        mockWebView.mock.lastCall![0].onLoadProgress!({nativeEvent: {progress: share}} as never),
      );
    // One that is slow but comes is waited for: a school may prepare a report for long.
    for (const share of [0.1, 0.2, 0.3, progress]) {
      act(() => jest.advanceTimersByTime(45_000));
      screen.getByLabelText('Loading');
      step(share);
    }
    act(() => jest.advanceTimersByTime(60_000));
    screen.getByText(shown);
    expect(screen.queryByLabelText('Loading')).toBeNull();
  });

  test('can be used when it is a payment that may still load', () => {
    render(<WebPage address="https://bank.example" title="Payment" {...payment} />);
    const circle = () => screen.getByLabelText('Loading').parent!.parent!;
    act(() => mockWebView.mock.lastCall![0].onLoadStart!({} as never));
    expect(circle()).not.toHaveStyle({pointerEvents: 'none'});
    act(() => jest.advanceTimersByTime(90_000));
    expect(circle()).toHaveStyle({pointerEvents: 'none', backgroundColor: 'transparent'});
    expect(screen.queryByText('Not opened again')).toBeNull();
  });
});
