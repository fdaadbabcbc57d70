import { getPlaceDataFormattedOutput, getPlaceDataFromSearchBarItem, type Place } from './place';
import { provincePickerItems } from './provinces';

test.each<[string, Place | undefined, string?]>([
  [
    'Via Roma,10,Torino,TO,Italia',
    { address: 'Via Roma, 10', city: 'Torino', provinceCode: 'TO', nationCode: 'IT' },
    'Via Roma, 10, Torino, TO, Italia',
  ],
  ['Torino,TO,Italia', { city: 'Torino', provinceCode: 'TO', nationCode: 'IT' }],
  ['Torino,Italia', { city: 'Torino', provinceCode: 'TO', nationCode: 'IT' }],
  ['Pinerolo,Italia', { city: 'Pinerolo', provinceCode: undefined, nationCode: 'IT' }],
  ['Rue de Rivoli,Parigi,Francia', { nationCode: 'ES' }, 'Estero'],
  ['Italia', undefined],
])('reads and formats the place "%s"', (value, place, shown = '') => {
  const found = getPlaceDataFromSearchBarItem({ label: '', value });
  expect(found).toStrictEqual(place);
  expect(getPlaceDataFormattedOutput(found)).toBe(shown);
});

test('every province has a code of its own, in the order of the service', () => {
  const provinces = provincePickerItems();
  expect(new Set(provinces.map(({ value }) => value)).size).toBe(110);
  expect([provinces[0], provinces[109]]).toEqual([
    { value: 'AG', label: 'Agrigento' },
    { value: 'VT', label: 'Viterbo' },
  ]);
});
