import { createSelector } from 'reselect';
import type { RootState } from '@/core/state';

export const getInsurances = ({ insurances }: RootState) => insurances.list;
export const getInsurancesArchive = ({ insurances }: RootState) => insurances.listArchive;
/** The policies to buy. */
export const getInsuranceDocumentationLock = ({ insurances }: RootState) => insurances.quotations;

/** Also rises while the record of a pressed button is made. */
export const getInsurancesLoading = ({ insurances }: RootState) => insurances.load;
export const getInsurancesStatus = getInsurancesLoading;

const getLoadList = ({ insurances }: RootState) => insurances.loadList;
const getErrorList = ({ insurances }: RootState) => insurances.errorList;
const getLoadArchive = ({ insurances }: RootState) => insurances.loadArchive;
const getErrorArchive = ({ insurances }: RootState) => insurances.errorArchive;

/** An empty list says that the customer has no policies only where these two are false. */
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
export const getPressedButton = ({ insurances }: RootState) => insurances.pressed;
export const getAccidents = ({ insurances }: RootState) => insurances.accidents;
export const getLastSeenSuspensionExpiryDate = ({ insurances }: RootState) =>
  insurances.lastSeenSuspensionExpiryDate;

/** The policy opened last, piece by piece. */
export const getOpenPolicy = ({ insurances }: RootState) => insurances.insurance;
export const getInsuranceDetail = (state: RootState) => getOpenPolicy(state).detail;
export const getInsuranceDetailData = (state: RootState) => getInsuranceDetail(state).data;
export const getInsuranceDetailAgency = (state: RootState) => getOpenPolicy(state).agency;
export const getDetailAccidentsSlice = (state: RootState) => getOpenPolicy(state).accidents;
export const getDetailDocumentsSlice = (state: RootState) => getOpenPolicy(state).documents;
export const getDetailFundsSlice = (state: RootState) => getOpenPolicy(state).funds;
/** What it is worth itself comes before what its product is quoted at, whichever arrives first. */
export const getDetailChart = (state: RootState) => {
  const { counterValueChart, chart } = getOpenPolicy(state);
  return counterValueChart.loading || counterValueChart.data ? counterValueChart : chart;
};
export const getDetailLusentaChartFilters = (state: RootState) =>
  getOpenPolicy(state).counterValueChart.filters;
export const getDetailInsuranceMovementsSlice = (state: RootState) => getOpenPolicy(state).movements;
export const getDetailInsuranceMovements = getDetailInsuranceMovementsSlice;
