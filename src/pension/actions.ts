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

export const navigateToIorpQuotationWebsiteAction = () =>
  ({ type: types.NAVIGATE_TO_IORP_QUOTATION_WEBSITE }) as const;
