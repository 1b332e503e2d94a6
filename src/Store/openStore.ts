import {configureStore} from '@reduxjs/toolkit';
import {AppState} from 'react-native';
import {
  FLUSH,
  PAUSE,
  PERSIST,
  persistReducer,
  persistStore,
  PURGE,
  REGISTER,
  REHYDRATE,
} from 'redux-persist';

import {forgetOpenedFiles, forgetTakenPhotos} from '@/platform/openedFiles';

import {credentialKeeper} from './credentials';
import {forgetDrafts} from './drafts';
import {persistence} from './persistence';
import {reducer} from './reducer';
import {forgetSelectedHome} from './selectedHome';

const standing = [FLUSH, REHYDRATE, PAUSE, PERSIST, PURGE, REGISTER];

/** Redux's two checks warn when they take long, as on a slow machine. Releases don't have them. */
const quiet = {warnAfter: Infinity};

/** Restoring starts at once; the gate opens when the stored state and the credentials have both been read. */
export const openStore = () => {
  const {config, entry} = persistence();
  // Given inline, the state's type would be lost.
  const persisted = persistReducer(config, reducer);
  const store = configureStore({
    reducer: persisted,
    middleware: standard =>
      standard({
        immutableCheck: quiet,
        // The running quiz stores its submit function.
        serializableCheck: {
          ...quiet,
          ignoredActions: [...standing, 'quiz/setSubmitQuizFunc'],
          ignoredPaths: ['quiz.submitQuizFunc'],
        },
      }),
  });
  const persistor = persistStore(store, null, () => {
    let {auth, dashboard} = store.getState();
    const keep = credentialKeeper(store.getState(), entry);
    store.subscribe(() => {
      const state = store.getState();
      void keep(state);
      entry.isUnread &&= !state.auth.isLoggedIn;
      // A session that has ended by itself keeps its owner: the student comes back, to a test perhaps.
      if (dashboard.dataOwner !== null && state.dashboard.dataOwner === null) {
        void forgetDrafts();
        forgetTakenPhotos();
      }
      if (auth.isLoggedIn && !state.auth.isLoggedIn) {
        forgetOpenedFiles();
        void forgetSelectedHome();
      }
      // Storing takes a moment otherwise, and the app may be closed with a former student's lists.
      const isAnother = state.dashboard.dataOwner !== dashboard.dataOwner;
      const isStoredNow = isAnother || state.auth !== auth;
      ({auth, dashboard} = state);
      if (isStoredNow) {
        void persistor.flush();
      }
    });
  });
  // What waits to be stored would be lost with an app that is closed.
  AppState.addEventListener('change', state => {
    if (state !== 'active') {
      void persistor.flush();
    }
  });
  return {store, persistor};
};
