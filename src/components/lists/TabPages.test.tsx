/*
 * Drives `TabPages` with made-up layout and scroll events, and reads the outcome from the tab
 * marked as selected.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import {ScrollView, Text} from 'react-native';

import {TabPages} from './TabPages';

const scrollTo = (x: number, width: number) =>
  fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), {
    nativeEvent: {contentOffset: {x, y: 0}, layoutMeasurement: {width, height: 500}},
  });
const layOut = (width: number) =>
  fireEvent(screen.UNSAFE_getByType(ScrollView), 'layout', {nativeEvent: {layout: {width}}});

it('follows a swipe, and keeps its tab while another screen covers it', () => {
  render(
    <TabPages tabs={['Inbox', 'Outbox']}>
      <Text>received</Text>
      <Text>sent</Text>
    </TabPages>,
  );
  layOut(400);
  scrollTo(400, 400);
  expect(screen.getByRole('tab', {name: 'Outbox'})).toBeSelected();
  // A width of 0 stands for the covering screen. The pager keeps its 400, so the scroll event that
  // follows, measured at 0, doesn't match and can't lead back to `Inbox`.
  layOut(0);
  scrollTo(0, 0);
  expect(screen.getByRole('tab', {name: 'Outbox'})).toBeSelected();
});
