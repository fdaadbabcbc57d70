/*
 * Builds the actions for the lists of policy cards and for the buttons that belong to the cards.
 * All lists come from one endpoint and differ in `StatoPolizze`. A refresh repeats the request for
 * 'V' with `FORCE_REFRESH` added, and has its own types, so it can be handled apart from a first
 * load.
 */
import { ApiPaths } from '@/core/backend/apiPaths';
import * as types from '../actionTypes';
import type { InsuranceButtonModel } from '../cards/insuranceButton';
import type { InsuranceCardModel } from '../cards/insuranceCard';
import { FORCE_REFRESH } from './forceRefresh';

const policiesInState = (StatoPolizze: 'V' | 'A' | 'P') => ({
  apiPath: ApiPaths.getInsurancesList,
  params: { StatoPolizze },
});

export const getInsurancesLoadingAction = (inForce = true) =>
  ({
    type: inForce ? types.GET_INSURANCES_LOADING : types.GET_INSURANCES_ARCHIVE_LOADING,
    payload: inForce,
    apiParams: policiesInState(inForce ? 'V' : 'A'),
  }) as const;

/**
 * The payload is taken up by the cards, so only the type tells the two lists apart. `inForce` must
 * match the one of the loading action.
 */
export const getInsurancesSuccessAction = (payload: InsuranceCardModel[], inForce = true) =>
  inForce
    ? ({ type: types.GET_INSURANCES_SUCCESS, payload } as const)
    : ({ type: types.GET_INSURANCES_ARCHIVE_SUCCESS, payload } as const);

/**
 * Both lists share this type, so the payload says which one failed. It has no default, so callers
 * must name the list.
 */
export const getInsurancesErrorAction = (inForce: boolean) =>
  ({ type: types.GET_INSURANCES_ERROR, payload: inForce }) as const;

export const getInsurancesToPurchaseLoading = () =>
  ({ type: types.GET_INSURANCES_TO_PURCHASE_LOADING, apiParams: policiesInState('P') }) as const;

export const getInsurancesToPurchaseSuccess = (cards: InsuranceCardModel[]) =>
  ({ type: types.GET_INSURANCES_TO_PURCHASE_SUCCESS, payload: cards }) as const;

export const getInsurancesToPurchaseError = () => ({ type: types.GET_INSURANCES_TO_PURCHASE_ERROR }) as const;

/** `ChiaviPolizza` has the policy keys, each URL-encoded, joined by commas. */
export const getInsurancesButtonsLoadingAction = (ChiaviPolizza: string) =>
  ({
    type: types.GET_INSURANCES_BUTTONS_LOADING,
    apiParams: { apiPath: ApiPaths.getInsurancesButtons, params: { ChiaviPolizza } },
  }) as const;

interface Buttons {
  /** Buttons by policy key. */
  buttons: Record<string, InsuranceButtonModel>;
  /**
   * Cards that are handed over together with their buttons, in one action.
   */
  insurances: InsuranceCardModel[];
}

export const getInsurancesButtonsSuccessAction = (payload: Buttons) =>
  ({ type: types.GET_INSURANCES_BUTTONS_SUCCESS, payload }) as const;

export const getInsurancesButtonsErrorAction = () => ({ type: types.GET_INSURANCES_BUTTONS_ERROR }) as const;

/**
 * `params` is spread last, so it would win over a field of the same name; here the result has both
 * `CodiceApplicazione` and `StatoPolizze: 'V'`.
 */
export const getInsurancesRefreshLoadingAction = () => {
  const { apiPath, params } = policiesInState('V');
  return {
    type: types.GET_INSURANCES_REFRESH_LOADING,
    apiParams: { apiPath, params: { ...FORCE_REFRESH, ...params } },
  } as const;
};

export const getInsurancesRefreshSuccessAction = (cards: InsuranceCardModel[]) =>
  ({ type: types.GET_INSURANCES_REFRESH_SUCCESS, payload: cards }) as const;

export const getInsurancesRefreshErrorAction = () => ({ type: types.GET_INSURANCES_REFRESH_ERROR }) as const;

export const getClearRefreshedInsurances = () => ({ type: types.CLEAR_REFRESHED_INSURANCES }) as const;
