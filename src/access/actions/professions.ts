/*
 * Builds the loading, success and error actions for two parallel lists of professions, one general
 * and one for companies. Both loading actions describe a request without the client code, and the
 * success actions pass on the typed model as it is.
 */
import { ApiPaths } from '@/core/backend/apiPaths';
import {
  GET_BUSINESS_WORK_CONDITIONS_ERROR,
  GET_BUSINESS_WORK_CONDITIONS_LOADING,
  GET_BUSINESS_WORK_CONDITIONS_SUCCESS,
  GET_WORK_CONDITIONS_ERROR,
  GET_WORK_CONDITIONS_LOADING,
  GET_WORK_CONDITIONS_SUCCESS,
} from '../actionTypes';
import type { BusinessProfessionsModel, ProfessionsModel } from '../models/professions';

export const getWorkConditionsLoadingAction = () =>
  ({
    type: GET_WORK_CONDITIONS_LOADING,
    apiParams: { apiPath: ApiPaths.getWorkingConditions, requestClientCode: false },
  }) as const;

export const getWorkConditionsSuccessAction = (professions: ProfessionsModel) =>
  ({ type: GET_WORK_CONDITIONS_SUCCESS, payload: professions }) as const;

export const getWorkConditionsErrorAction = () => ({ type: GET_WORK_CONDITIONS_ERROR }) as const;

/**
 * The types are separate from those of the general list, so each list can load or fail without
 * touching the state of the other. The two models differ as well, so their success actions can't
 * be interchanged.
 */
export const getBusinessWorkConditionsLoadingAction = () =>
  ({
    type: GET_BUSINESS_WORK_CONDITIONS_LOADING,
    apiParams: { apiPath: ApiPaths.getBusinessWorkingConditions, requestClientCode: false },
  }) as const;

export const getBusinessWorkConditionsSuccessAction = (professions: BusinessProfessionsModel) =>
  ({ type: GET_BUSINESS_WORK_CONDITIONS_SUCCESS, payload: professions }) as const;

export const getBusinessWorkConditionsErrorAction = () =>
  ({ type: GET_BUSINESS_WORK_CONDITIONS_ERROR }) as const;
