import { ApiPaths } from '@/core/backend/apiPaths';
import * as types from './actionTypes';

export const getIorpTicketsLoadingAction = (NumeroPolizza: string) =>
  ({
    type: types.GET_IORP_TICKETS_LOADING,
    apiParams: { apiPath: ApiPaths.getIorpTickets, params: { NumeroPolizza } },
  }) as const;

export const getIorpTicketsSuccessAction = (tickets: unknown[]) =>
  ({ type: types.GET_IORP_TICKETS_SUCCESS, payload: tickets }) as const;

export const getIorpTicketsErrorAction = () => ({ type: types.GET_IORP_TICKETS_ERROR }) as const;

/** The reminder of a policy's questionnaire has been shown. */
export const postIorpIncrementShowCounterLoadingAction = (NumeroPolizza: string) =>
  ({
    type: types.POST_IORP_INCREMENT_SHOW_COUNTER_LOADING,
    payload: NumeroPolizza,
    apiParams: {
      apiPath: ApiPaths.postIorpIncrementShowCounter,
      method: 'post',
      params: { NumeroPolizza, ResettaVisualizzazioni: false },
    },
  }) as const;

export const navigateToIorpQuotationWebsiteAction = () =>
  ({ type: types.NAVIGATE_TO_IORP_QUOTATION_WEBSITE }) as const;
