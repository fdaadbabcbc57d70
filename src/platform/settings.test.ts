import { preview } from './preview';
import type * as Phone from './settings';

const load = (given: object) => {
  process.env.EXPO_PUBLIC_SETTINGS = JSON.stringify(given);
  jest.resetModules();
  return jest.requireActual<typeof Phone>('./settings.ts').settings;
};

test('a phone build names its missing settings in the error', () => {
  expect(load(preview.settings)).toEqual(preview.settings);
  expect(() => load({ ...preview.settings, mapsKey: '' })).toThrow('EXPO_PUBLIC_SETTINGS had no mapsKey.');
});
