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

/** Reducers that the login screen needs. `initFullStore` adds the others once it has rendered. */
const initialReducers = combineReducers({ auth: authReducer, mock: mockReducer });

export const store = createStore(
  initialReducers as unknown as Reducer<RootState, UnknownAction>,
  applyMiddleware(sagaMiddleware, errorMiddleware, tooltipsMiddleware),
);
