import { preview } from './preview';
import type * as Phone from './settings';
import type * as Testing from './testing';

const load = (given: object, company: '1' | '3' = '1') => {
  process.env.EXPO_PUBLIC_SETTINGS = JSON.stringify(given);
  jest.resetModules();
  jest.requireActual<typeof Testing>('./testing').mockDevice({ company });
  return jest.requireActual<typeof Phone>('./settings.ts').settings;
};

test('a phone build names its missing settings in the error', () => {
  expect(load(preview.settings)).toEqual(preview.settings);
  expect(() => load({ ...preview.settings, mapsKey: '' })).toThrow('EXPO_PUBLIC_SETTINGS had no mapsKey.');
});

test('the number at the call centre may be one text, or one for each company', () => {
  expect(load({ ...preview.settings, callCentreClient: '0001' }, '3').callCentreClient).toBe('0001');
  const onlyCorvena = { ...preview.settings, callCentreClient: { '1': '0001' } };
  expect(load(onlyCorvena, '1')).toEqual(onlyCorvena);
  expect(() => load(onlyCorvena, '3')).toThrow('EXPO_PUBLIC_SETTINGS had no callCentreClient.');
});
