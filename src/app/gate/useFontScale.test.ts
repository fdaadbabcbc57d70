import { renderHook } from '@testing-library/react';
import { setIsFontScaling } from '@/access/actions/device';
import { holdState } from '@/core/testing';
import { poseAs } from '@/platform/testing';
import { useFontScale } from './useFontScale';

test.each([
  ['1', []],
  ['1.01', [setIsFontScaling()]],
])('a system font of %s times is told as %j', (fontScale, expected) => {
  poseAs({ fontScale });
  const { actions, wrapper } = holdState({});
  renderHook(useFontScale, { wrapper });
  expect(actions).toEqual(expected);
});
