import * as loyalty from '@/home/loyalty/actionTypes';
import * as notifications from '@/home/notifications/actionTypes';
import * as policies from '@/policies/model/actionTypes';
import * as requests from '@/requests/actionTypes';
import * as types from '../actionTypes';

/**
 * Requests that are sent again if they fail or get no response: when the phone is connected again, when the customer
 * returns to the app, and when a screen opens that needs the data.
 *
 * Each row has the action types of the request, of its error, and of its success. Further types also end it: the
 * customer has no such data, the backend refuses, or another request replaces this one.
 */
export const loads = {
  customer: [
    types.GET_USER_BY_CODE_USER_LOADING,
    types.GET_USER_BY_CODE_USER_ERROR,
    types.GET_USER_BY_CODE_USER_SUCCESS,
  ],
  contractKeys: [types.GET_KNMNV_USER_LOADING, types.GET_KNMNV_USER_ERROR, types.GET_KNMNV_USER_SUCCESS],
  initiatives: [types.GET_BEHAVIOURS_LOADING, types.GET_BEHAVIOURS_ERROR, types.GET_BEHAVIOURS_SUCCESS],
  campaigns: [
    types.GET_CAMPAIGNS_USER_LOADING,
    types.GET_CAMPAIGNS_USER_ERROR,
    types.GET_CAMPAIGNS_USER_SUCCESS,
  ],
  vouchers: [types.GET_REFUNDS_USER_LOADING, types.GET_REFUNDS_USER_ERROR, types.GET_REFUNDS_USER_SUCCESS],
  consents: [types.GET_CONSENTS_LOADING, types.GET_CONSENTS_ERROR, types.GET_CONSENTS_SUCCESS],
  cookies: [types.GET_COOKIES_LOADING, types.GET_COOKIES_ERROR, types.SET_COOKIES],
  agency: [
    types.GET_AGENCY_BY_CODE_LOADING,
    types.GET_AGENCY_FOR_INSURANCE_ERROR,
    types.GET_AGENCY_BY_CODE_SUCCESS,
  ],
  openingHours: [
    types.GET_AGENCY_DETAIL_BY_CODE_LOADING,
    types.GET_AGENCY_DETAIL_BY_CODE_ERROR,
    types.GET_AGENCY_DETAIL_BY_CODE_SUCCESS,
  ],
  professions: [
    types.GET_WORK_CONDITIONS_LOADING,
    types.GET_WORK_CONDITIONS_ERROR,
    types.GET_WORK_CONDITIONS_SUCCESS,
  ],
  businessSectors: [
    types.GET_BUSINESS_WORK_CONDITIONS_LOADING,
    types.GET_BUSINESS_WORK_CONDITIONS_ERROR,
    types.GET_BUSINESS_WORK_CONDITIONS_SUCCESS,
  ],
  policyButtons: [
    policies.GET_INSURANCES_BUTTONS_LOADING,
    policies.GET_INSURANCES_BUTTONS_ERROR,
    policies.GET_INSURANCES_BUTTONS_SUCCESS,
    policies.GET_INSURANCES_LOADING,
    policies.GET_INSURANCES_REFRESH_SUCCESS,
  ],
  purchases: [
    policies.GET_INSURANCES_TO_PURCHASE_LOADING,
    policies.GET_INSURANCES_TO_PURCHASE_ERROR,
    policies.GET_INSURANCES_TO_PURCHASE_SUCCESS,
  ],
  loyaltySignOn: [
    loyalty.GET_JAKALA_SSO_INFO_LOADING,
    loyalty.GET_JAKALA_SSO_INFO_ERROR,
    loyalty.GET_JAKALA_SSO_INFO_SUCCESS,
  ],
  loyaltyPoints: [
    loyalty.GET_JAKALA_SALDO_PUNTI_LOADING,
    loyalty.GET_JAKALA_SALDO_PUNTI_ERROR,
    loyalty.GET_JAKALA_SALDO_PUNTI_SUCCESS,
    loyalty.RESET_JAKALA_LOADING,
  ],
  contests: [
    loyalty.GET_JAKALA_INSTANT_WIN_LOADING,
    loyalty.GET_JAKALA_INSTANT_WIN_ERROR,
    loyalty.GET_JAKALA_INSTANT_WIN_SUCCESS,
  ],
  device: [
    types.REGISTER_DEVICE_LOADING,
    types.REGISTER_DEVICE_ERROR,
    types.REGISTER_DEVICE_SUCCESS,
    types.REGISTER_DEVICE_REFUSED,
  ],
  notificationTopics: [
    notifications.GET_NOTIFICATIONS_CONFIGS_LOADING,
    notifications.GET_NOTIFICATIONS_CONFIGS_ERROR,
    notifications.GET_NOTIFICATIONS_CONFIGS_SUCCESS,
    notifications.GET_NOTIFICATIONS_CONFIGS_MISSING,
  ],
  pendingRequests: [
    requests.GET_SYNC_REQUESTS_STATUS_LOADING,
    requests.GET_SYNC_REQUESTS_STATUS_ERROR,
    requests.GET_SYNC_REQUESTS_STATUS_SUCCESS,
  ],
} satisfies Record<string, [request: string, error: string, ...done: string[]]>;

export type LoadName = keyof typeof loads;
