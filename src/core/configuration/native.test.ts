import { device } from '@/platform/device';
import { shell } from '@/platform/shell';
import {
  getAllCookies,
  getSavedValues,
  isLusentaBuild,
  isNotch,
  isWorkaroundMailNeeded,
  saveValues,
} from './native';

test.each([
  ['3', true],
  ['1', false],
  ['03', false],
  [undefined, false],
])('company %s is the Lusenta build: %s', (company, lusenta) => {
  Object.assign(shell.configuration, { company });
  expect(isLusentaBuild()).toBe(lusenta);
});

test.each([
  ['android', 'Xiaomi', '28', false],
  ['android', 'Xiaomi', '29', true],
  ['android', 'Pixel', '34', false],
  ['ios', 'Oppo', '40.1', false],
])(
  '%s by %s, version %s, needs the workaround for the e-mail keyboard: %s',
  (os, brand, osVersion, needed) => {
    Object.assign(device, { os, brand, osVersion });
    expect(isWorkaroundMailNeeded()).toBe(needed);
  },
);

test('only iOS reports a notch and reads its cookies without an address', async () => {
  const getShellCookies = jest.spyOn(shell, 'getAllCookies');
  Object.assign(shell, { isNotch: true });

  Object.assign(device, { os: 'android' });
  expect(isNotch()).toBe(false);
  await getAllCookies('https://id.example');

  Object.assign(device, { os: 'ios' });
  expect(isNotch()).toBe(true);
  await getAllCookies('https://id.example');

  expect(getShellCookies.mock.calls).toEqual([['https://id.example'], []]);
});

test('a saved text is read back; a missing one is undefined', async () => {
  await saveValues('city', 'Verona');
  expect(await getSavedValues('city')).toBe('Verona');
  expect(await getSavedValues('street')).toBeUndefined();
});
