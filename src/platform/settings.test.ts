import { preview } from './preview';
import type * as Phone from './settings';

const load = (given: object) => {
  process.env.EXPO_PUBLIC_SETTINGS = JSON.stringify(given);
  jest.resetModules();
  return jest.requireActual<typeof Phone>('./settings.ts').settings;
};

test('a phone build without all its settings says which are missing', () => {
  expect(load(preview.settings)).toEqual(preview.settings);
  expect(() => load({ ...preview.settings, mapsKey: '' })).toThrow('EXPO_PUBLIC_SETTINGS had no mapsKey.');
});
