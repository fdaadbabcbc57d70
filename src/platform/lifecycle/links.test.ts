import { Linking } from 'react-native';
import { storage } from '../storage';
import { mockDevice } from '../testing';
import { isNewStart } from './isNewStart';
import { open } from './links';
import type * as Phone from './links';

const { getInitialUrl } = jest.requireActual<typeof Phone>('./links.ts');

test.each([
  ['https://esempio.it', true],
  ['comgooglemaps://?daddr=45.4,9.1', false],
  ['javascript:alert(1)', false],
  ['esempio', false],
])('a browser can open %s: %s', async (url, isKnown) => {
  const createBrowserContext = jest.spyOn(window, 'open').mockReturnValue(null);
  const opened = open(url).then(
    () => true,
    () => false,
  );
  expect(await opened).toBe(isKnown);
  expect(createBrowserContext).toHaveBeenCalledTimes(isKnown ? 1 : 0);
  createBrowserContext.mockRestore();
});

const link = 'cvn://main/telemedicina';

test.each([
  ['the first time', '2026-05-04T09:00', link, true],
  ['again, from the recent apps', '2026-05-04T18:00', link, false],
  ['without a link', '2026-05-04T19:00', null, false],
  ['by the link once more', '2026-05-04T20:00', link, true],
  ['on the next day', '2026-05-05T09:00', link, true],
])('the app is started %s', async (_, time, url, isOpened) => {
  jest.useFakeTimers({ now: new Date(time) });
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(url);
  for (const [os, expected] of [
    ['ios', url !== null],
    ['android', isOpened],
  ] as const) {
    mockDevice({ os });
    expect(Boolean(await getInitialUrl())).toBe(expected);
  }
  // A notification may start the app while Android still repeats the link.
  await isNewStart('notification', time);
  jest.useRealTimers();
});

test('the link that started the app opens even on a full phone', async () => {
  mockDevice({ os: 'android' });
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(link);
  const save = jest.spyOn(storage, 'setItem').mockRejectedValue(new Error('The disk is full'));
  expect(await getInitialUrl()).toBe(link);
  save.mockRestore();
});
