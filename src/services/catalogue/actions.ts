import { ApiPaths } from '@/core/backend/apiPaths';
import * as types from './actionTypes';
import type { ServicesModel } from './models/services';

export const getServicesLoading = () =>
  ({ type: types.GET_SERVICES_LOADING, apiParams: { apiPath: ApiPaths.getServices } }) as const;

export const getServicesSuccess = (services: ServicesModel) =>
  ({ type: types.GET_SERVICES_SUCCESS, payload: services }) as const;

export const getServicesError = (services: ServicesModel) =>
  ({ type: types.GET_SERVICES_ERROR, payload: services }) as const;

/** Whether the telemedicine screen has never been opened yet. */
export const setMedicineFirsTime = (isFirst: boolean) =>
  ({ type: types.SET_MEDICINE_FIRST_TIME, payload: isFirst }) as const;
