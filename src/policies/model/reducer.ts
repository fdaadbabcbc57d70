import type { UnknownAction } from 'redux';
import { clock } from '@/core/clock';
import { createReducer, type ActionsOf } from '@/core/createReducer';
import { failed, idle, loading } from '@/core/loadState';
import type * as actions from './actions';
import { openPolicyReducer } from './openPolicy/reducer';
import { isMadeFrom } from './additionalInfo/additionalInfo';
import { attemptsReducer } from './renewal/attempts/reducer';
import { insurancesInitialState, type InsurancesState } from './state';

const { refreshInsurances } = insurancesInitialState;

const listsReducer = createReducer<InsurancesState, ActionsOf<typeof actions>>(insurancesInitialState, {
  GET_INSURANCES_LOADING: () => ({
    load: true,
    loadList: true,
    errorList: false,
    list: [],
    buttons: loading,
  }),
  GET_INSURANCES_SUCCESS: (list) => ({ load: false, loadList: false, list }),
  GET_INSURANCES_ARCHIVE_LOADING: () => ({ loadArchive: true, errorArchive: false, listArchive: [] }),
  GET_INSURANCES_ARCHIVE_SUCCESS: (listArchive) => ({ loadArchive: false, listArchive }),
  GET_INSURANCES_ERROR: (inForce) =>
    inForce
      ? { load: false, loadList: false, errorList: true, buttons: failed }
      : { loadArchive: false, errorArchive: true },

  GET_INSURANCE_TO_PURCHASE_LOADING: () => ({ loadQuotations: true }),
  GET_INSURANCES_TO_PURCHASE_SUCCESS: (quotations) => ({ quotations, loadQuotations: false }),
  GET_INSURANCES_TO_PURCHASE_ERROR: () => ({ loadQuotations: false }),

  GET_INSURANCES__BUTTONS_SUCCESS: ({ buttons: data, insurances: list }) => ({
    list,
    buttons: { ...idle, data },
  }),
  GET_INSURANCES_BUTTONS_LOADING: (_, { buttons }) => ({ buttons: { ...buttons, loading: true } }),
  GET_INSURANCES_BUTTONS_ERROR: () => ({ buttons: failed }),

  GET_INSURANCES_REFRESH_LOADING: () => ({
    refreshInsurances: { ...refreshInsurances, refreshInsuranceLoading: true },
  }),
  // The result is stored only if a screen still waits for the refresh.
  GET_INSURANCES_REFRESH_SUCCESS: (
    list,
    { buttons: { data }, refreshInsurances: { refreshInsuranceLoading: isAwaited } },
  ) => ({
    list,
    errorList: false,
    buttons: { ...loading, data },
    refreshInsurances: isAwaited ? { ...refreshInsurances, refreshedInsurances: list } : refreshInsurances,
  }),
  GET_INSURANCES_REFRESH_ERROR: (_, { refreshInsurances: { refreshInsuranceLoading: isAwaited } }) => ({
    refreshInsurances: { ...refreshInsurances, refreshInsuranceError: isAwaited },
  }),
  CLEAR_REFRESHED_INSURANCES: () => ({ refreshInsurances }),

  // A screen must not pay with the data of another button, or with an outdated premium.
  SET_ADDITIONAL_INFO_LOADING: (button, { additionalInfo: current }) => ({
    load: true,
    pressed: { id: button.key, info: button.info },
    additionalInfo: isMadeFrom(current, button) ? current : undefined,
  }),
  SET_ADDITIONAL_INFO_SUCCESS: (additionalInfo, { loadList }) => ({ load: loadList, additionalInfo }),
  SET_ADDITIONAL_INFO_ERROR: (_, { loadList }) => ({ load: loadList, additionalInfo: undefined }),
  GET_INSURANCE_DETAIL_LOADING: () => ({ pressed: undefined }),

  GET_ACCIDENTS_BY_USER_LOADING: () => ({ errorAccidents: false, loadAccidents: true }),
  GET_ACCIDENTS_BY_USER_SUCCESS: (accidents) => ({ accidents, errorAccidents: false, loadAccidents: false }),
  GET_ACCIDENTS_BY_USER_ERROR: () => ({ accidents: [], errorAccidents: true, loadAccidents: false }),
  GET_CLOSE_ACCIDENT_DETAIL_SUCCESS: (accidentDetail) => ({ accidentDetail }),
  ACCIDENT_DETAIL_CANCEL: (accidentKey, state) =>
    state.accidentDetail?.accidentKey === accidentKey ? { accidentDetail: undefined } : state,

  SET_LAST_SEEN_SUSPENSION_EXPIRY_DATE: () => ({
    lastSeenSuspensionExpiryDate: new Date(clock.now()).toISOString(),
  }),
});

export const insurancesReducer = (state = insurancesInitialState, action: UnknownAction): InsurancesState => {
  const insurance = openPolicyReducer(state.insurance, action);
  const attempts = attemptsReducer(state.attempts, action);
  const isUnchanged = insurance === state.insurance && attempts === state.attempts;
  return listsReducer(isUnchanged ? state : { ...state, insurance, attempts }, action);
};
