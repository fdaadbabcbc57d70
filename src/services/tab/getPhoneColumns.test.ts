import { mockDevice } from '@/platform/testing';
import { getPhoneColumns } from './getPhoneColumns';

test.each([
  ['1', { 320: 2, 360: 3, 375: 3, 390: 3 }],
  ['1.15', { 320: 2, 360: 2, 375: 2, 390: 2 }],
])('with a font scale of %s, phones show these numbers of tiles in a row: %j', (fontScale, columns) => {
  mockDevice({ fontScale });
  const widths = Object.keys(columns).map(Number);
  expect(widths.map(getPhoneColumns)).toEqual(Object.values(columns));
});
