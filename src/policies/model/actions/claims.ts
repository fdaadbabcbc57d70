/*
 * Builds the actions for the list of the customer's claims and for the detail of a single claim.
 * Loading actions describe the backend request in `apiParams`, and success actions bring the
 * models made from the answer.
 */
import type { AccidentModel } from '@/policies/model/claims/accident';
import type { AccidentDetailModel } from '@/policies/model/claims/accidentDetail';
import { ApiPaths } from '@/core/backend/apiPaths';
import * as types from '../actionTypes';

export const getAccidentsByUserLoadingAction = () =>
  ({
    type: types.GET_ACCIDENTS_BY_USER_LOADING,
    apiParams: { apiPath: ApiPaths.getAccidentsByClient },
  }) as const;

export const getAccidentsByUserSuccessAction = (accidents: AccidentModel[]) =>
  ({ type: types.GET_ACCIDENTS_BY_USER_SUCCESS, payload: accidents }) as const;

export const getAccidentsByUserError = () => ({ type: types.GET_ACCIDENTS_BY_USER_ERROR }) as const;

/**
 * Without a `payload`, the claim's key is found only in `apiParams.params.ChiaveSinistro`, whereas
 * `cancelAccidentDetail` has it as its payload.
 */
export const getAccidentDetailLoadingAction = (ChiavePolizza: string, ChiaveSinistro: string) =>
  ({
    type: types.GET_ACCIDENT_DETAIL_LOADING,
    apiParams: {
      apiPath: ApiPaths.getAccidentDetailByAccidentKey,
      params: { ChiavePolizza, ChiaveSinistro },
    },
  }) as const;

export const getCloseAccidentDetailSuccess = (detail: AccidentDetailModel) =>
  ({ type: types.GET_CLOSE_ACCIDENT_DETAIL_SUCCESS, payload: detail }) as const;

/**
 * Doesn't say which claim failed, so a receiver has to know that from the loading action.
 */
export const getAccidentDetailErrorAction = () => ({ type: types.GET_ACCIDENT_DETAIL_ERROR }) as const;

/** Cancels loading this claim's detail and removes it from the store. Other claims aren't affected. */
export const cancelAccidentDetail = (accidentKey: string) =>
  ({ type: types.ACCIDENT_DETAIL_CANCEL, payload: accidentKey }) as const;
