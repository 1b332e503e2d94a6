import {configureStore} from '@reduxjs/toolkit';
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

import {credentialKeeper} from './credentials';
import {persistConfig} from './persistence';
import {reducer} from './reducer';

export const store = configureStore({
  reducer: persistReducer(persistConfig, reducer),
  middleware: standard =>
    standard({
      serializableCheck: {
        ignoredActions: [FLUSH, REHYDRATE, PAUSE, PERSIST, PURGE, REGISTER],
        // The running quiz stores the step that submits it.
        ignoredActionPaths: ['payload'],
        ignoredPaths: ['quiz.submitQuizFunc'],
      },
    }),
});

export type AppDispatch = typeof store.dispatch;

/** The gate opens when the stored state and the credentials have both been read. */
export const persistor = persistStore(store, null, () => {
  const keep = credentialKeeper(store.getState());
  store.subscribe(() => void keep(store.getState()));
});
