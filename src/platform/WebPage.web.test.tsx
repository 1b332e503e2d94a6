/*
 * Renders the web page view for one address at a time and checks whether a frame appears and
 * whether its sandbox keeps the page's origin.
 */
import {render} from '@testing-library/react-native';

import {WebPage} from './WebPage.web';

const app = 'https://app.school.example';
beforeAll(() => {
  Object.assign(window, {location: new URL(app)});
});

test.each([
  ['https://photos.example/a', true],
  [`${app}/report.html`, false],
  ['https:// photos.example/a', undefined],
  ['https://photos.example:80800/a', undefined],
])('whether the page at "%s" opens and keeps its origin: %s', (address, keepsIt) => {
  const {root, queryByText} = render(<WebPage address={address} title="Page" />);
  const [frame] = root.findAll(({type}) => type === ('iframe' as never));
  // Without a frame this is undefined, not false: port 80800 lies above 65535, so new URL throws.
  expect(frame && String(frame.props.sandbox).includes('allow-same-origin')).toBe(keepsIt);
  expect(!queryByText('This page could not be loaded.')).toBe(!!frame);
});
