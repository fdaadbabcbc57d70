import { createReducer, type ActionsOf } from '@/core/createReducer';
import { failed, idle, loading } from '@/core/loadState';
import type * as actions from '../actions';
import { noOpenPolicy, type OpenPolicyState } from './state';

const loaded = <Data>(data: Data) => ({ ...idle, data });
const emptyWhile = <Progress extends object>(progress: Progress) => ({ ...progress, data: [] });

/** Ends the pending loads. Parts that had failed before keep their error. */
const endLoading = ({ detail, agency, accidents, documents }: OpenPolicyState) => ({
  detail: { ...detail, ...idle, loadingRefresh: false },
  agency: { ...agency, loading: false },
  accidents: { ...accidents, loading: false },
  documents: { ...documents, loading: false },
});

export const openPolicyReducer = createReducer<OpenPolicyState, ActionsOf<typeof actions>>(noOpenPolicy, {
  // A policy that is still loading is up to date, and its screen waits for it.
  GET_INSURANCES_LOADING: (_, state) => (state.detail.loading ? state : noOpenPolicy),

  GET_INSURANCE_DETAIL_LOADING: ({ key }) => ({ ...noOpenPolicy, key, detail: loading }),
  GET_INSURANCE_DETAIL_SUCCESS: (detail) => ({ key: detail.key, detail: loaded(detail) }),
  GET_INSURANCE_DETAIL_ERROR: () => ({ detail: failed }),
  GET_INSURANCE_DETAIL_CANCEL: (key, state) => (key === state.key ? endLoading(state) : state),

  GET_INSURANCE_DETAIL_REFRESH_LOADING: (_, { detail, agency, accidents, documents }) => ({
    detail: { ...detail, loadingRefresh: true },
    agency: { ...agency, loading: true },
    accidents: { ...accidents, loading: true },
    documents: { ...documents, loading: true },
  }),
  GET_INSURANCE_DETAIL_REFRESH_SUCCESS: (data, { detail }) => ({
    key: data.key,
    detail: { ...detail, loadingRefresh: false, data },
  }),
  GET_INSURANCE_DETAIL_REFRESH_ERROR: (_, state) => endLoading(state),

  GET_INSURANCE_DETAIL_AGENCY_LOADING: () => ({ agency: loading }),
  GET_INSURANCE_DETAIL_AGENCY_SUCCESS: (agency) => ({ agency: loaded(agency) }),
  GET_INSURANCE_DETAIL_AGENCY_ERROR: () => ({ agency: failed }),

  GET_INSURANCE_DETAIL_ACCIDENTS_LOADING: () => ({ accidents: emptyWhile(loading) }),
  GET_INSURANCE_DETAIL_ACCIDENTS_SUCCESS: (accidents) => ({ accidents: loaded(accidents) }),
  GET_INSURANCE_DETAIL_ACCIDENTS_ERROR: () => ({ accidents: emptyWhile(failed) }),

  GET_INSURANCE_DETAIL_DOCUMENTS_LOADING: () => ({ documents: emptyWhile(loading) }),
  GET_INSURANCE_DETAIL_DOCUMENTS_SUCCESS: (documents) => ({ documents: loaded(documents) }),
  GET_INSURANCE_DETAIL_DOCUMENTS_ERROR: () => ({ documents: emptyWhile(failed) }),

  GET_INSURANCE_DETAIL_FUNDS_LOADING: () => ({ funds: loading }),
  GET_INSURANCE_DETAIL_FUNDS_SUCCESS: (funds) => ({ funds: loaded(funds) }),
  GET_INSURANCE_DETAIL_FUNDS_ERROR: () => ({ funds: failed }),

  GET_INSURANCE_MOVEMENTS_LOADING: () => ({ movements: loading }),
  GET_INSURANCE_MOVEMENTS_SUCCESS: (movements) => ({ movements: loaded(movements) }),
  GET_INSURANCE_MOVEMENTS_ERROR: () => ({ movements: failed }),

  GET_INSURANCE_DETAIL_CHART_LOADING: () => ({ chart: loading }),
  GET_INSURANCE_DETAIL_CHART_SUCCESS: (chart) => ({ chart: loaded(chart) }),
  GET_INSURANCE_DETAIL_CHART_ERROR: () => ({ chart: failed }),

  GET_INSURANCE_DETAIL_LUSENTA_CHART_LOADING: () => ({ counterValueChart: loading }),
  GET_INSURANCE_DETAIL_LUSENTA_CHART_SUCCESS: (worth) => ({ counterValueChart: loaded(worth) }),
  GET_INSURANCE_DETAIL_LUSENTA_CHART_ERROR: () => ({ counterValueChart: failed }),
  GET_LUSENTA_CHART_NOT_FOUND_ERROR: () => ({ counterValueChart: idle }),
  SET_INSURANCE_DETAIL_LUSENTA_CHART_FILTERS: (filters, { counterValueChart }) => ({
    counterValueChart: { ...counterValueChart, filters },
  }),
});
