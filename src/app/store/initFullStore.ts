import type { Reducer, UnknownAction } from 'redux';
import { persistStore } from 'redux-persist';
import { withPersist, encryptTransform } from './persistence';
import { rootReducer } from './rootReducer';
import { rootWatcher } from './rootWatcher';
import type { RootState } from './state';
import { store, sagaMiddleware } from './store';

/** The root persists no fields (the slices do). It is wrapped only to get the `_persist.rehydrated` flag. */
const reducer = withPersist({ key: 'root', whitelist: [''], transforms: [encryptTransform] }, rootReducer);

/**
 * Adds the reducers and workers of all features, and restores the persisted state. No screen waits for it.
 */
export const initFullStore = () => {
  store.replaceReducer(reducer as Reducer<RootState, UnknownAction>);
  sagaMiddleware.run(rootWatcher);
  return persistStore(store);
};
