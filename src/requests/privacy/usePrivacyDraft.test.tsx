import { act, renderHook } from '@testing-library/react';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore as createStore } from 'redux';
import { editPrivacyFlags } from '../actions';
import { requestReducer } from '../reducer';
import type { PrivacyFlags } from '@/access/models/privacyFlags';
import { usePrivacyDraft } from './usePrivacyDraft';

test('a changed consent survives a reload of the same consents, but not new ones or closing the screen', () => {
  const store = createStore(combineReducers({ request: requestReducer }));
  const stored = { FlagPrivacyDatiPersonali: '1', FlagPrivacyserviziOnline: '1' };
  const { result, rerender, unmount } = renderHook((flags?: PrivacyFlags) => usePrivacyDraft(flags), {
    initialProps: undefined,
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  expect(result.current).toBeUndefined();
  rerender(stored);
  act(() => void store.dispatch(editPrivacyFlags('FlagPrivacyserviziOnline', '0')));
  rerender({ ...stored });
  expect(result.current).toEqual({ ...stored, FlagPrivacyserviziOnline: '0' });

  const changed = { ...stored, FlagPrivacyDatiPersonali: '0' };
  rerender(changed);
  expect(result.current).toEqual(changed);
  unmount();
  expect(store.getState().request.privacyFlags).toBeUndefined();
});
