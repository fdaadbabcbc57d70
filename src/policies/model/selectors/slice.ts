import { createSelector } from 'reselect';
import type { RootState } from '@/core/state';

export const getInsurances = ({ insurances }: RootState) => insurances.list;
export const getInsurancesArchive = ({ insurances }: RootState) => insurances.listArchive;
/** Policies that the customer hasn't bought yet. */
export const getInsuranceDocumentationLock = ({ insurances }: RootState) => insurances.quotations;

/** Also true while the `additionalInfo` of a pressed button is loading. */
export const getInsurancesLoading = ({ insurances }: RootState) => insurances.load;
export const getInsurancesStatus = getInsurancesLoading;

const getLoadList = ({ insurances }: RootState) => insurances.loadList;
const getErrorList = ({ insurances }: RootState) => insurances.errorList;
const getLoadArchive = ({ insurances }: RootState) => insurances.loadArchive;
const getErrorArchive = ({ insurances }: RootState) => insurances.errorArchive;

/** An empty list means "no policies" only if `load` and `error` are false. */
export const getInsurancesActiveState = createSelector([getLoadList, getErrorList], (load, error) => ({
  load,
  error,
}));
export const getInsurancesInactiveState = createSelector(
  [getLoadArchive, getErrorArchive],
  (load, error) => ({ load, error }),
);

export const getButtonsSlice = ({ insurances }: RootState) => insurances.buttons;
export const getInsurancesButton = (state: RootState) => getButtonsSlice(state).data;
export const areButtonsLoading = (state: RootState) => getButtonsSlice(state).loading;

export const getRefreshInsurancesState = ({ insurances }: RootState) => insurances.refreshInsurances;
export const getAdditionalInfo = ({ insurances }: RootState) => insurances.additionalInfo;
/** True while a payment may have spent vouchers, and the app doesn't know if the backend has accepted it. */
export const areVouchersOutdated = ({ insurances }: RootState) => insurances.attempts.areVouchersOutdated;
export const getPressedButton = ({ insurances }: RootState) => insurances.pressed;
export const getAccidents = ({ insurances }: RootState) => insurances.accidents;
export const getLastSeenSuspensionExpiryDate = ({ insurances }: RootState) =>
  insurances.lastSeenSuspensionExpiryDate;

export const getOpenPolicy = ({ insurances }: RootState) => insurances.insurance;
export const getInsuranceDetail = (state: RootState) => getOpenPolicy(state).detail;
export const getInsuranceDetailData = (state: RootState) => getInsuranceDetail(state).data;
export const getInsuranceDetailAgency = (state: RootState) => getOpenPolicy(state).agency;
export const getDetailAccidentsSlice = (state: RootState) => getOpenPolicy(state).accidents;
export const getDetailDocumentsSlice = (state: RootState) => getOpenPolicy(state).documents;
export const getDetailFundsSlice = (state: RootState) => getOpenPolicy(state).funds;
/** Prefers the chart of the policy's own value to the quotations of its product, whichever loads first. */
export const getDetailChart = (state: RootState) => {
  const { counterValueChart, chart } = getOpenPolicy(state);
  return counterValueChart.loading || counterValueChart.data ? counterValueChart : chart;
};
export const getDetailLusentaChartFilters = (state: RootState) =>
  getOpenPolicy(state).counterValueChart.filters;
export const getDetailInsuranceMovementsSlice = (state: RootState) => getOpenPolicy(state).movements;
export const getDetailInsuranceMovements = getDetailInsuranceMovementsSlice;
