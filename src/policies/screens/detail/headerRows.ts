import type { LoadState } from '@/core/loadState';
import { localeManager } from '@/core/texts/localeManager';
import type { InsuranceButtonModel } from '@/policies/model/cards/insuranceButton';
import type { HeaderRow, InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';

type Subject = 'expire' | 'insurance_number' | 'model' | 'plate';

const isAbout = ({ label }: HeaderRow, ...subjects: Subject[]) =>
  subjects.some((subject) =>
    label.toLowerCase().includes(localeManager(`insurances.${subject}`).toLowerCase()),
  );

type Policy = Pick<InsuranceDetailModel, 'headerList' | 'numberOfPlates'>;

const hasSeveralVehicles = ({ numberOfPlates = 0 }: Policy) => numberOfPlates > 1;

interface Expiry {
  button: LoadState<InsuranceButtonModel>;
  isRefreshing: boolean;
}

/** The due date of the policy's button is more accurate than the expiry date of its detail. */
const withExpiry = (row: HeaderRow, { button, isRefreshing }: Expiry): HeaderRow => {
  if (button.error && !isRefreshing) return { ...row, value: 'n/d', loading: false };
  return { ...row, value: button.data?.description || row.value, loading: isRefreshing || button.loading };
};

const hasContent = ({ value, values, loading }: HeaderRow) => !!value || !!values?.length || !!loading;

/** Rows below the policy's name. The data of several vehicles is shown in a separate box. */
export const getHeaderRows = (policy: Policy, expiry: Expiry) =>
  policy.headerList
    .filter((row) => !(hasSeveralVehicles(policy) && isAbout(row, 'plate', 'model')))
    .map((row) => (isAbout(row, 'expire') ? withExpiry(row, expiry) : row))
    .filter(hasContent);

export const getVehicleRows = (policy: Policy) =>
  hasSeveralVehicles(policy)
    ? policy.headerList.filter((row) => !isAbout(row, 'insurance_number', 'expire'))
    : [];
