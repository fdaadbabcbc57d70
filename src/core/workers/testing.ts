import {
  legacy_createStore as createStore,
  applyMiddleware,
  type Action,
  type Middleware,
  type Reducer,
} from 'redux';
import createSagaMiddleware, { type Saga } from 'redux-saga';

/** Runs workers with a small store, as the app does, and records every action. */
export const runWorkers = <State, Known extends Action, Preloaded>(
  reducer: Reducer<State, Known, Preloaded>,
  watcher: Saga,
  ...middleware: Middleware[]
) => {
  const actions: Action[] = [];
  const workers = createSagaMiddleware();
  const keeping: typeof reducer = (state, action) => {
    actions.push(action);
    return reducer(state, action);
  };
  const store = createStore(keeping, undefined, applyMiddleware(workers, ...middleware));
  actions.length = 0;
  workers.run(watcher);
  return { ...store, actions, types: () => actions.map(({ type }) => type) };
};

/** Enough for all delays and retries. Needs jest's fake timers. */
export const advanceTimers = () => jest.advanceTimersByTimeAsync(10_000);
