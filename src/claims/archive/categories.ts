import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import type { PickerItem } from '@/ui/pickers/pickerValue';
import type { AccidentModel } from '@/policies/model/claims/accident';

export const ALL = 'all';

const labels: Record<InsuranceTypes, string> = {
  [InsuranceTypes.auto]: 'Auto e viaggi',
  [InsuranceTypes.travel]: 'Auto e viaggi',
  [InsuranceTypes.saveLife]: 'Per la previdenza',
  [InsuranceTypes.saves]: 'Risparmi',
  [InsuranceTypes.family]: 'Famiglia',
  [InsuranceTypes.business]: 'Impresa',
  [InsuranceTypes.home]: 'Casa',
  [InsuranceTypes.other]: 'Altro',
};

/** In order of first appearance. */
export const listCategories = (accidents: AccidentModel[]): PickerItem[] =>
  [...new Set(accidents.map(({ insuranceCategory }) => insuranceCategory))]
    .filter((category) => category !== undefined)
    .map((category) => ({ label: labels[category], value: String(category) }));
