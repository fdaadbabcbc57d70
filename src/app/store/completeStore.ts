import type { Reducer, UnknownAction } from 'redux';
import { persistStore } from 'redux-persist';
import { kept, sealed } from './persistence';
import { rootReducer } from './rootReducer';
import { rootWatcher } from './rootWatcher';
import type { RootState } from './state';
import { store, workers } from './store';

/** The whole state stores nothing of its own: it is marked when the device has been read. */
const reducer = kept({ key: 'root', whitelist: [''], transforms: [sealed] }, rootReducer);

/** Gives the store every feature's slice and workers, and fills in what the device kept; no screen waits for that. */
export const completeStore = () => {
  store.replaceReducer(reducer as Reducer<RootState, UnknownAction>);
  workers.run(rootWatcher);
  return persistStore(store);
};
