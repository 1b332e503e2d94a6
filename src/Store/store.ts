import {openStore} from './openStore';

/** The one store of the running app. */
export const {store, persistor} = openStore();

export type AppDispatch = typeof store.dispatch;
