import { renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { type Action, legacy_createStore as createStore } from 'redux';
import { setIsFontScaling } from '@/access/actions/device';
import { poseAs } from '@/platform/testing';
import { useFontScale } from './useFontScale';

test.each([
  ['1', []],
  ['1.01', [setIsFontScaling()]],
])('a system font of %s times is told as %j', (fontScale, expected) => {
  poseAs({ fontScale });
  const store = createStore((told: Action[] = [], action: Action) => [...told, action]);
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  renderHook(useFontScale, { wrapper });
  expect(store.getState().slice(1)).toEqual(expected);
});
