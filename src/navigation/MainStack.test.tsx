import {NavigationContainer, StackActions} from '@react-navigation/native';
import {act, render} from '@testing-library/react-native';
import {Provider} from 'react-redux';

import {store} from '@/Store/store';

import {container} from './container';
import {MainStack} from './MainStack';
import type {AppNavigation} from './params';

/**
 * Each page leaves its own `navigation` here when it renders, so a case can act as that page. The
 * name must begin with "mock", or Jest refuses its use inside the factory below.
 */
const mockPages: Record<string, AppNavigation> = {};
jest.mock('./routes', () => {
  const load = async () => ({
    default: ({navigation, route}: {navigation: AppNavigation; route: {name: string}}) => {
      mockPages[route.name] = navigation;
      return null;
    },
  });
  return {mainRoutes: {Dashboard: load, StudentProfile: load}};
});

const opened = (studentid: number) => ['StudentProfile', {data: {studentid}}] as const;
/**
 * Looked up at each call, since the entry is missing until the dashboard has rendered.
 */
const list = () => mockPages.Dashboard!;

// Only the list's repeated plain `navigate` is ignored and leaves student 1. The page itself, a
// request with `pop`, `popTo` and the container all bring student 2.
test.each<[string, number, () => void]>([
  ['a second tap on the list', 1, () => list().navigate(...opened(2))],
  ['the open page itself', 2, () => mockPages.StudentProfile!.navigate(...opened(2))],
  ['a way back to it', 2, () => list().navigate(...opened(2), {pop: true})],
  ['a choice handed back', 2, () => list().dispatch(StackActions.popTo(...opened(2)))],
  ['somebody outside the pages', 2, () => container.navigate(...opened(2))],
])('an open page asked for by %s shows student %s', async (_, id, ask) => {
  render(
    <Provider store={store}>
      <NavigationContainer ref={container}>
        <MainStack />
      </NavigationContainer>
    </Provider>,
  );
  // Lets the pages' asynchronous loading finish; before that `list()` has nothing to return.
  await act(async () => undefined);
  await act(async () => list().navigate(...opened(1)));
  await act(async () => ask());
  expect(container.getCurrentRoute()).toMatchObject({
    name: 'StudentProfile',
    params: opened(id)[1],
  });
});
