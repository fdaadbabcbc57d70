import { act, renderHook } from '@testing-library/react';
import { clock } from '@/core/clock';
import { mockStore } from '@/core/testing';
import { useTokenExpired } from './useTokenExpired';

const NOW = 1_000_000;
const tokenUntil = (exp: number) => `Bearer head.${btoa(JSON.stringify({ exp }))}.sign`;

const comeBack = () => document.dispatchEvent(new Event('visibilitychange'));
const reconnect = () => window.dispatchEvent(new Event('online'));

/** Counts the refreshes that `happen` causes. */
const countRefreshes = async (auth: { token?: string; refreshToken?: string }, happen: () => void) => {
  clock.now = () => NOW * 1000;
  const { actions, wrapper } = mockStore({ auth });
  renderHook(useTokenExpired, { wrapper });
  actions.length = 0;
  await act(async () => happen());
  return actions.filter(({ type }) => type === 'POST_REFRESH_TOKEN_BACKGROUND_LOADING').length;
};

const expired = { token: tokenUntil(NOW - 1), refreshToken: 'r' };

test.each([
  ['refreshes an expired token', expired, 1],
  ['keeps a valid token', { token: tokenUntil(NOW + 1), refreshToken: 'r' }, 0],
  ['keeps an expired token without a refresh token', { token: tokenUntil(NOW - 1) }, 0],
  ['keeps the empty token of a demo', { token: ' ', refreshToken: 'r' }, 0],
])('returning to the app, or connecting again, %s', async (_, auth, refreshes) => {
  expect(await countRefreshes(auth, comeBack)).toBe(refreshes);
  expect(await countRefreshes(auth, reconnect)).toBe(refreshes);
});

test('connecting again in the background does not prolong the session', async () => {
  jest.spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden');
  expect(await countRefreshes(expired, reconnect)).toBe(0);
});
