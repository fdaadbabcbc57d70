import { Linking } from 'react-native';
import { open } from './links';
import type * as Phone from './links';
import { mockDevice } from './testing';

test.each([
  ['https://esempio.it', true],
  ['comgooglemaps://?daddr=45.4,9.1', false],
  ['javascript:alert(1)', false],
  ['esempio', false],
])('a browser opens %s: %s', async (url, isKnown) => {
  const createBrowserContext = jest.spyOn(window, 'open').mockReturnValue(null);
  const opened = open(url).then(
    () => true,
    () => false,
  );
  expect(await opened).toBe(isKnown);
  expect(createBrowserContext).toHaveBeenCalledTimes(isKnown ? 1 : 0);
  createBrowserContext.mockRestore();
});

test.each([
  ['android', [true, false, true]],
  ['ios', [true, true, true]],
] as const)(
  '%s: a link that starts the app twice a day, and on the next day, opens: %j',
  async (os, opened) => {
    mockDevice({ os });
    const { getInitialUrl } = jest.requireActual<typeof Phone>('./links.ts');
    jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('cvn://main/telemedicina');
    jest.useFakeTimers();
    const starts = [];
    for (const time of ['2026-05-04T09:00', '2026-05-04T18:00', '2026-05-05T09:00']) {
      jest.setSystemTime(new Date(time));
      starts.push(await getInitialUrl());
    }
    jest.useRealTimers();
    expect(starts.map(Boolean)).toEqual(opened);
  },
);
