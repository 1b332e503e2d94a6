import {NavigationContext, NavigationRouteContext} from '@react-navigation/native';
import {act, render, screen} from '@testing-library/react-native';
import {AppState, Text, type AppStateStatus} from 'react-native';
import {Provider} from 'react-redux';

import {holdUnsent} from '@/navigation/heldPages';
import {store} from '@/Store/store';

import {ListBody} from './ListBody';
import {PageBody} from './PageBody';
import {useLoad} from './useLoad';
import {useReloadOnReturn} from './useReturn';

const minutes = 60_000;
const request = jest.fn(async () => [] as string[]);
const listeners = new Set<() => void>();
const listen = (_: string, listener: () => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};
let isFocused = true;
const navigation = {addListener: listen, isFocused: () => isFocused};

const Books = ({isPage = false, reloadsItself = false}) => {
  const load = useLoad(request);
  useReloadOnReturn(load, {isOpen: reloadsItself});
  return isPage ? (
    <PageBody {...load} inPlace empty={{message: 'None'}}>
      {titles => <Text>{titles}</Text>}
    </PageBody>
  ) : (
    <>
      <ListBody {...load} inPlace rows={load.data} renderRow={title => <Text>{title}</Text>} />
      <ListBody {...load} inPlace rows={load.data} renderRow={title => <Text>{title}</Text>} />
    </>
  );
};

const open = async (look: {isPage?: boolean; reloadsItself?: boolean}) => {
  render(
    <Provider store={store}>
      <NavigationContext.Provider value={navigation as never}>
        <NavigationRouteContext.Provider value={{key: 'Books', name: 'Books'}}>
          <Books {...look} />
        </NavigationRouteContext.Provider>
      </NavigationContext.Provider>
    </Provider>,
  );
  await act(async () => undefined);
  request.mockClear();
};

const change = (step: () => void) =>
  act(async () => {
    step();
    listeners.forEach(tell => tell());
  });
const away = {
  'in another app': async (ms: number) => {
    const turnTo = (state: AppStateStatus) => change(() => void (AppState.currentState = state));
    await turnTo('background');
    jest.advanceTimersByTime(ms);
    await turnTo('active');
  },
  'on another page': async (ms: number) => {
    await change(() => void (isFocused = false));
    jest.advanceTimersByTime(ms);
    await change(() => void (isFocused = true));
  },
};

beforeEach(() => {
  jest.useFakeTimers({doNotFake: ['queueMicrotask']});
  jest
    .spyOn(AppState, 'addEventListener')
    .mockImplementation(
      (kind, listener) => ({remove: listen(kind, listener as () => void)}) as never,
    );
});
afterEach(() => void jest.useRealTimers());

it.each([
  ['list', 'in another app'],
  ['list', 'on another page'],
  ['page', 'in another app'],
] as const)('loads an old %s once, unseen, after a time %s', async (kind, where) => {
  const spend = away[where];
  await open({isPage: kind === 'page'});
  await spend(4 * minutes);
  expect(request).not.toHaveBeenCalled();
  request.mockReturnValueOnce(new Promise(() => undefined)); // never answered
  await spend(6 * minutes);
  expect(request).toHaveBeenCalledTimes(1);
  expect(screen.queryByRole('progressbar')).toBeNull();
  request.mockRejectedValueOnce(new Error('no reply'));
  await spend(6 * minutes);
  expect(request).toHaveBeenCalledTimes(2);
  await spend(minutes); // the school was out of reach: what stands there is still old
  await spend(minutes);
  expect(request).toHaveBeenCalledTimes(3);
});

it('leaves a list alone that its screen has just loaded, and a page with something unsent', async () => {
  await open({reloadsItself: true});
  await away['on another page'](6 * minutes);
  expect(request).toHaveBeenCalledTimes(1);
  const release = holdUnsent('Books');
  await away['in another app'](6 * minutes);
  expect(request).toHaveBeenCalledTimes(1);
  release();
  await away['in another app'](minutes);
  expect(request).toHaveBeenCalledTimes(2);
});
