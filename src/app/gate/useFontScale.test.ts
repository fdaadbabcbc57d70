import { renderHook } from '@testing-library/react';
import { setIsFontScaling } from '@/access/actions/device';
import { mockStore } from '@/core/testing';
import { mockDevice } from '@/platform/testing';
import { useFontScale } from './useFontScale';

test.each([
  ['1', []],
  ['1.01', [setIsFontScaling()]],
])('a font scale of %s dispatches %j', (fontScale, expected) => {
  mockDevice({ fontScale });
  const { actions, wrapper } = mockStore({});
  renderHook(useFontScale, { wrapper });
  expect(actions).toEqual(expected);
});
