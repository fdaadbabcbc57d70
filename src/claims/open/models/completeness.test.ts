import type { ClaimDraft } from './claimDraft';
import { CounterpartDriverCodeIndicators, DriverCodeIndicators } from './choices';
import {
  isAccidentAndDriversDataSet,
  isAccidentDataUncompleted,
  isHomeAccidentDataUncompleted,
} from './completeness';
import type { Place } from './place';

const date = '01/02/2026';
const turin = { address: 'Via Roma, 10', city: 'Torino', provinceCode: 'TO', nationCode: 'IT' } as const;

test.each<[Place | undefined, boolean]>([
  [turin, false],
  [{ nationCode: 'ES' }, false],
  [{ ...turin, provinceCode: undefined }, true],
  [{ ...turin, address: '' }, true],
  [undefined, true],
])('accident data with the place %j is incomplete: %s', (place, isUncompleted) => {
  expect(isAccidentDataUncompleted({ accidentData: { date, place } })).toBe(isUncompleted);
  expect(isAccidentDataUncompleted({ accidentData: { place } })).toBe(true);
});

test.each([
  ['AB123CD', turin, true],
  ['ABCDEFG', turin, false],
  ['ab123cd', turin, false],
  ['AB123CDE', turin, false],
  ['AB123CD', { nationCode: 'ES' } as const, false],
])(
  'the first page for two vehicles, with the plate %s and the place %j, is complete: %s',
  (vehiclePlate, place, isSet) => {
    const draft: ClaimDraft = {
      accidentData: { date, place },
      driverData: { code: DriverCodeIndicators.contractor },
      counterpartData: { code: CounterpartDriverCodeIndicators.unknown, vehiclePlate },
    };
    expect(isAccidentAndDriversDataSet(draft)).toBe(isSet);
    expect(isAccidentAndDriversDataSet({ ...draft, driverData: {} })).toBe(false);
  },
);

test('a claim at home needs a phone number, and a place where things were damaged', () => {
  const accidentData = { date, phoneNumber: '3355550101' };
  expect(isHomeAccidentDataUncompleted(false, { accidentData })).toBe(false);
  expect(isHomeAccidentDataUncompleted(true, { accidentData })).toBe(true);
  expect(isHomeAccidentDataUncompleted(true, { accidentData: { ...accidentData, place: turin } })).toBe(
    false,
  );
  expect(isHomeAccidentDataUncompleted(false, { accidentData: { date } })).toBe(true);
});
