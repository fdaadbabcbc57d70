import { createSelector } from 'reselect';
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

/** True if the open policy expires soon. */
export const getIsDetailWarning = createSelector(
  [getInsuranceDetailData, getButtonsSlice],
  (detail, buttons) => {
    if (!detail || buttons.loading || buttons.error || !buttons.data) return false;
    const button = buttons.data[detail.key];
    return getWarning(button ? button.description : detail.formattedExpiredDate, detail.isActive);
  },
);
