/*
 * Builds the actions for two charts of a policy, each with a loading, a success and an error
 * action. The loading actions describe their backend request in `apiParams`, the success actions
 * carry a finished chart model, and the error actions carry nothing.
 */
import { ApiPaths } from '@/core/backend/apiPaths';
import * as types from '../actionTypes';
import type { InsuranceChartModel } from '../charts/insuranceChart';
import type { ChartFilters, LusentaChartModel } from '../charts/lusentaChart';

/**
 * The product code is only in the request; unlike the Lusenta action, this one has no `payload` to
 * identify the chart.
 */
export const getInsuranceDetailChartLoadingAction = (CodiceProdotto: string) =>
  ({
    type: types.GET_INSURANCE_DETAIL_CHART_LOADING,
    apiParams: { apiPath: ApiPaths.getQuotations, params: { CodiceProdotto } },
  }) as const;

export const getInsuranceDetailChartSuccessAction = (chart: InsuranceChartModel) =>
  ({ type: types.GET_INSURANCE_DETAIL_CHART_SUCCESS, payload: chart }) as const;

export const getInsuranceDetailChartErrorAction = () =>
  ({ type: types.GET_INSURANCE_DETAIL_CHART_ERROR }) as const;

/** `Value` is a query in a format of this service: "polizza=…,data_dal=…,data_al=…,freq=S". */
export const getInsuranceDetailLusentaChartLoadingAction = (key: string, Value: string) =>
  ({
    type: types.GET_INSURANCE_DETAIL_LUSENTA_CHART_LOADING,
    payload: key,
    apiParams: {
      apiPath: ApiPaths.getLusentaChart,
      params: { Key: 'andamento_indice_fondo', Value },
      encode: false,
      requestClientCode: false,
    },
  }) as const;

export const getInsuranceDetailLusentaChartSuccessAction = (chart: LusentaChartModel) =>
  ({ type: types.GET_INSURANCE_DETAIL_LUSENTA_CHART_SUCCESS, payload: chart }) as const;

export const getInsuranceDetailLusentaChartErrorAction = () =>
  ({ type: types.GET_INSURANCE_DETAIL_LUSENTA_CHART_ERROR }) as const;

/**
 * Has a type of its own, so a missing chart can be told apart from a failed load.
 */
export const getLusentaChartNotFoundError = () =>
  ({ type: types.GET_LUSENTA_CHART_NOT_FOUND_ERROR }) as const;

/**
 * Carries the filters alone; without `apiParams` it describes no request.
 */
export const setInsuranceDetailLusentaChartFiltersAction = (filters: ChartFilters) =>
  ({ type: types.SET_INSURANCE_DETAIL_LUSENTA_CHART_FILTERS, payload: filters }) as const;
