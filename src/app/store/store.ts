import { applyMiddleware, legacy_createStore as createStore, type Reducer, type UnknownAction } from 'redux';
import { persistStore } from 'redux-persist';
import createSagaMiddleware from 'redux-saga';
import { errorMiddleware } from './errorMiddleware';
import { kept, sealed } from './persistence';
import { rootReducer } from './rootReducer';
import type { RootState } from './state';
import { tooltipsMiddleware } from './tooltipsMiddleware';

export const workers = createSagaMiddleware();

/** The whole state stores nothing of its own: it is marked when the device has been read. */
const reducer = kept({ key: 'root', whitelist: [''], transforms: [sealed] }, rootReducer);

export const store = createStore(
  reducer as Reducer<RootState, UnknownAction>,
  applyMiddleware(workers, errorMiddleware, tooltipsMiddleware),
);

/** Fills in what the device kept; no screen waits for it. */
export const readBack = () => persistStore(store);
