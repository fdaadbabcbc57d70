import {
  applyMiddleware,
  combineReducers,
  legacy_createStore as createStore,
  type Reducer,
  type UnknownAction,
} from 'redux';
import createSagaMiddleware from 'redux-saga';
import { authReducer } from '@/access/reducer';
import { mockReducer } from '@/core/demo/reducer';
import { errorMiddleware } from './errorMiddleware';
import type { RootState } from './state';
import { tooltipsMiddleware } from './tooltipsMiddleware';

export const workers = createSagaMiddleware();

/** All that the login screen reads. The other slices come by `completeStore`, once it has been drawn. */
const firstSlices = combineReducers({ auth: authReducer, mock: mockReducer });

export const store = createStore(
  firstSlices as unknown as Reducer<RootState, UnknownAction>,
  applyMiddleware(workers, errorMiddleware, tooltipsMiddleware),
);
