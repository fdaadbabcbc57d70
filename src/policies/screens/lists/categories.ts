import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import type { TextKey } from '@/core/texts/textKey';
import * as titles from '@/policies/model/vocabulary/tabTitles';

interface Category {
  title: string;
  /** Text shown to customers without such a policy. */
  description?: TextKey;
  /** Without `types` the category contains all policies. */
  types?: readonly InsuranceTypes[];
}

const { auto, travel, saves, saveLife, family, business, home, other } = InsuranceTypes;

const vehicles: Category = {
  title: titles.AUTOTRAVEL,
  description: 'insurances.missingInsurances.noInsurancesCarDescription',
};
const savings = 'insurances.missingInsurances.noInsurancesSavingsDescription';
const allPolicies: Category = { title: 'Polizze', description: 'insurances.missingInsurances.noPolicy' };

const categories: Partial<Record<number, Category>> = {
  [auto]: { ...vehicles, types: [auto] },
  [travel]: { ...vehicles, types: [travel] },
  [saves]: { title: titles.SAVES, description: savings, types: [saves, saveLife] },
  [saveLife]: { title: titles.COMPLEMENTARY, description: savings, types: [saveLife] },
  [family]: {
    title: titles.FAMILY,
    description: 'insurances.missingInsurances.noInsurancesFamilyDescription',
    types: [family],
  },
  [business]: { title: titles.BUSINESS, types: [business] },
  [home]: {
    title: titles.HOME,
    description: 'insurances.missingInsurances.noInsurancesHomeDescription',
    types: [home],
  },
  [other]: { ...allPolicies, types: [other] },
};
const unknown: Category = { ...allPolicies, types: [] };

/** Links may contain an unknown type. */
export const getCategory = (type?: InsuranceTypes) =>
  type === undefined ? allPolicies : (categories[type] ?? unknown);
