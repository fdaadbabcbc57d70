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

export const sagaMiddleware = createSagaMiddleware();

/** All that the login screen reads. The other slices come by `initFullStore`, once it has been drawn. */
const initialReducers = combineReducers({ auth: authReducer, mock: mockReducer });

export const store = createStore(
  initialReducers as unknown as Reducer<RootState, UnknownAction>,
  applyMiddleware(sagaMiddleware, errorMiddleware, tooltipsMiddleware),
);
