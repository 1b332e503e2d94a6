import {act, render, screen, userEvent} from '@testing-library/react-native';
import type {WebViewProps} from 'react-native-webview';

const mockWebView = jest.fn((_: WebViewProps) => null);
jest.mock('react-native-webview', () => ({WebView: (props: WebViewProps) => mockWebView(props)}));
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
