import { createSelector } from 'reselect';
import type { RootState } from '@/core/state';
import { idle, loading, failed, type LoadState } from '@/core/loadState';
import type { InsuranceButtonModel } from '../cards/insuranceButton';
import { getWarning } from '../rules/days';
import { getButtonsSlice, getInsuranceDetailData } from './slice';

/** The next action due for the open policy. */
export const getInsuranceButton = createSelector(
  [getInsuranceDetailData, getButtonsSlice],
  (detail, buttons): LoadState<InsuranceButtonModel> => {
    if (!detail) return idle;
    if (buttons.loading) return loading;
    if (buttons.error) return failed;
    return { ...idle, data: buttons.data?.[detail.key] };
  },
);

/** True if the open policy expires soon. Not memoised, because it depends on the current day. */
export const getIsDetailWarning = (state: RootState) => {
  const detail = getInsuranceDetailData(state);
  const { data, loading: isLoading, error } = getButtonsSlice(state);
  if (!detail || isLoading || error || !data) return false;
  return getWarning(data[detail.key]?.description ?? detail.formattedExpiredDate, detail.isActive);
};
