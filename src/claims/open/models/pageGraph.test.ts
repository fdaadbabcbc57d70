import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import { claimPages, firstPageFromType } from './pageGraph';
import { OpenAccidentsPages } from './pages';

const { auto, home, travel } = InsuranceTypes;

test.each([
  ['a car', { type: auto, numberOfPlates: 1 }, 'carAccidentStart'],
  ['two cars', { type: auto, numberOfPlates: 2 }, 'selectPlate'],
  ['a car without a plate', { type: auto }, 'selectPlate'],
  ['a home', { type: home }, 'homeAccidentDataInput'],
  ['a home with the guided pages', { type: home, homeNewFlowEnabled: true }, 'homeAccidentStart'],
  ['a journey', { type: travel, numberOfPlates: 1 }, 'otherAccidentDataInput'],
])('a claim on %s starts on its own page', (_, policy, page) => {
  expect(OpenAccidentsPages[firstPageFromType({ homeNewFlowEnabled: false, ...policy })]).toBe(page);
});

test('the pager has the pages in their order', () => {
  expect(claimPages.map(({ name }) => name)).toEqual(claimPages.map((_, index) => index));
  expect(claimPages).toHaveLength(22);
});
