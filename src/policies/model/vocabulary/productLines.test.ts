import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import { disableRefreshButton, getInsuranceType, isSavesInsurance, replaceWebLabel } from './productLines';

const { auto, saves, business, other } = InsuranceTypes;

test.each([
  ["Per l'auto", auto, false, false],
  ["Per il risparmio e l'investimento", saves, true, true],
  ["Per l'impresa", business, false, true],
  ['Per la professione', business, false, false],
  ['', other, false, true],
  ['Per gli animali', other, false, false],
])('knows the line of "%s"', (label, type, isSaves, isNeverRefreshed) => {
  const webLabel = replaceWebLabel(label);
  expect(getInsuranceType(webLabel)).toBe(type);
  expect(isSavesInsurance(webLabel)).toBe(isSaves);
  expect(disableRefreshButton(webLabel)).toBe(isNeverRefreshed);
});
