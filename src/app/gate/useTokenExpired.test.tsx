import { act, renderHook } from '@testing-library/react';
import { clock } from '@/core/clock';
import { mockStore } from '@/core/testing';
import { useTokenExpired } from './useTokenExpired';

const NOW = 1_000_000;
const tokenUntil = (exp: number) => `Bearer head.${btoa(JSON.stringify({ exp }))}.sign`;

const comeBackWith = async (auth: { token?: string; refreshToken?: string }) => {
  clock.now = () => NOW * 1000;
  const { actions, wrapper } = mockStore({ auth });
  renderHook(useTokenExpired, { wrapper });
  actions.length = 0;
  await act(async () => void document.dispatchEvent(new Event('visibilitychange')));
  return actions.map(({ type }) => type);
};

test.each([
  ['refreshes an expired token', { token: tokenUntil(NOW - 1), refreshToken: 'r' }, 1],
  ['keeps a valid token', { token: tokenUntil(NOW + 1), refreshToken: 'r' }, 0],
  ['keeps an expired token without a refresh token', { token: tokenUntil(NOW - 1) }, 0],
  ['keeps the empty token of a demo', { token: ' ', refreshToken: 'r' }, 0],
])('returning to the app %s', async (_, auth, refreshes) => {
  expect(await comeBackWith(auth)).toEqual(Array(refreshes).fill('POST_REFRESH_TOKEN_BACKGROUND_LOADING'));
});
