import type { Reducer, UnknownAction } from 'redux';
import { persistStore } from 'redux-persist';
import { withPersist, encryptTransform } from './persistence';
import { rootReducer } from './rootReducer';
import { rootWatcher } from './rootWatcher';
import type { RootState } from './state';
import { store, sagaMiddleware } from './store';

/** The whole state stores nothing of its own: it is marked when the device has been read. */
const reducer = withPersist({ key: 'root', whitelist: [''], transforms: [encryptTransform] }, rootReducer);

/** Gives the store every feature's slice and workers, and fills in what the device kept; no screen waits for that. */
export const initFullStore = () => {
  store.replaceReducer(reducer as Reducer<RootState, UnknownAction>);
  sagaMiddleware.run(rootWatcher);
  return persistStore(store);
};
