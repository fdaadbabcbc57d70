import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore, type UnknownAction } from 'redux';

/** A store for component tests: its state never changes, and it records the dispatched actions. */
export const mockStore = (state: object) => {
  const actions: UnknownAction[] = [];
  const store = createStore((current: object = state, action: UnknownAction) => {
    actions.push(action);
    return current;
  });
  actions.length = 0;
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  return { actions, wrapper };
};
