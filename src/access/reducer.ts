import type { UnknownAction } from 'redux';
import { createReducer } from '@/core/createReducer';
import { failed, idle, loading } from '@/core/loadState';
import type { AuthAction } from './actions/authAction';
import { loadsReducer } from './loads/reducer';
import { mfaReducer } from './mfa/reducer';
import type { UserModel } from './models/user';
import { authInitialState, type AuthState } from './state';

/** Fields that other requests load: reloading the record must not clear them. */
const loadedLater = ({ ccu, knmnv, hasLoyalty, refunds, totalRefund }: UserModel) => ({
  ccu,
  knmnv,
  hasLoyalty,
  refunds,
  totalRefund,
});

/**
 * Removes the oldest pending edit. `isKept` applies it to the loaded record, because reloading that may fail.
 */
const endEdit = ({ user, edits: [edit, ...edits] = [] }: AuthState, isKept: boolean) => ({
  edits,
  user: isKept ? user?.edit(edit) : user,
});

const sessionReducer = createReducer<AuthState, AuthAction>(authInitialState, {
  GET_LOGIN_URL_LOADING: () => ({ loadLoginUrl: true, error: false }),
  GET_LOGIN_URL_SUCCESS: (loginUrl) => ({ loginUrl, loadLoginUrl: false, error: false }),
  GET_LOGIN_URL_ERROR: () => ({ loadLoginUrl: false, error: true }),

  POST_LOGIN_LOADING: () => ({ loadLogin: true }),
  POST_LOGIN_SUCCESS: (session) => ({ ...session, loadLogin: false }),
  POST_LOGIN_ERROR: () => ({ loadLogin: false }),
  POST_REFRESH_TOKEN_SUCCESS: (tokens) => tokens,

  GET_USER_CODE_BY_EMAIL_SUCCESS: (clientCode) => ({ clientCode, email: undefined, pwd: undefined }),
  GET_USER_BY_CODE_USER_LOADING: () => ({ load: true }),
  GET_USER_BY_CODE_USER_SUCCESS: (user, { user: before, campaigns, edits = [] }) => ({
    campaigns: { ...campaigns, loading: true },
    user: before ? user.with(loadedLater(before)) : user,
    isUserOutdated: false,
    load: edits.length > 0,
    error: false,
  }),
  // If reloading the record fails, the customer loaded before stays.
  GET_USER_BY_CODE_USER_ERROR: (_, { user, campaigns, edits = [] }) => ({
    isUserOutdated: true,
    load: edits.length > 0,
    error: !user,
    campaigns: user ? campaigns : idle,
  }),
  EDIT_USER_PROFILE_LOADING: (fields, { edits = [] }) => ({ load: true, edits: [...edits, fields] }),
  EDIT_USER_PROFILE_SUCCESS: (_, state) => endEdit(state, true),
  EDIT_USER_PROFILE_ERROR: (reason, state) => ({
    ...endEdit(state, reason === 'noResponse'),
    isUserOutdated: state.isUserOutdated || reason === 'noResponse',
  }),

  GET_CONSENTS_SUCCESS: (privacyFlags, { user }) => ({ user: user?.with({ privacyFlags }) }),

  GET_KNMNV_USER_LOADING: (_, { campaigns }) => ({ campaigns: { ...campaigns, loading: true } }),
  GET_KNMNV_USER_SUCCESS: ({ ccu, knmnv }, { user, campaigns }) => ({
    user: user?.with({ ccu, knmnv }),
    campaigns: ccu ? campaigns : idle,
  }),
  GET_KNMNV_USER_ERROR: () => ({ campaigns: idle }),
  // Keeps the old initiatives: a pending request for the campaigns still reads them.
  GET_BEHAVIOURS_LOADING: (_, { behaviours, campaigns }) => ({
    behaviours: { ...behaviours, ...loading },
    campaigns: { ...campaigns, loading: true },
  }),
  GET_BEHAVIOURS_SUCCESS: (data) => ({ behaviours: { ...idle, data } }),
  GET_BEHAVIOURS_ERROR: () => ({ behaviours: failed, campaigns: failed }),
  GET_CAMPAIGNS_USER_LOADING: () => ({ campaigns: loading }),
  GET_CAMPAIGNS_USER_SUCCESS: ({ user: { hasLoyalty, isRefundPresent }, campaigns: data }, { user }) => ({
    user: user?.with({ hasLoyalty, isRefundPresent }),
    campaigns: { ...idle, data },
  }),
  GET_CAMPAIGNS_USER_ERROR: () => ({ campaigns: failed }),
  GET_REFUNDS_USER_LOADING: () => ({ loadRefunds: true }),
  GET_REFUNDS_USER_ERROR: () => ({ loadRefunds: false }),
  GET_REFUNDS_USER_SUCCESS: ({ refunds, totalRefund }, { user }) => ({
    loadRefunds: false,
    user: user?.with({ refunds, totalRefund }),
  }),
  POST_UPDATE_CCE_PREFERENCE_SUCCESS: (cce, { user }) => ({ user: user?.with({ cce }) }),

  // Removes the customer's former agency.
  GET_AGENCY_BY_CODE_LOADING: () => ({ agency: undefined, loadAgency: true }),
  GET_AGENCY_BY_CODE_SUCCESS: (agency) => ({ agency, loadAgency: false }),
  GET_AGENCY_FOR_INSURANCE_ERROR: () => ({ loadAgency: false }),
  GET_AGENCY_DETAIL_BY_CODE_SUCCESS: (openingHours, { agency }) => ({
    agency: agency && { ...agency, openingHours },
  }),
  // Loaded in the background: `load` may belong to a profile that is being saved, so it doesn't change.
  GET_WORK_CONDITIONS_SUCCESS: (professions) => ({ professions }),
  GET_BUSINESS_WORK_CONDITIONS_SUCCESS: (professions) => ({ professions }),
  GET_MEDICINE_ACCESS_LOADING: () => ({ load: true }),
  GET_MEDICINE_ACCESS_SUCCESS: (hasMedicine) => ({ hasMedicine, load: false }),

  SET_COOKIES: (cookies) => ({ cookies }),
  SET_IS_FONT_SCALING: () => ({ isFontScaling: true }),
});

export const authReducer = (state = authInitialState, action: UnknownAction): AuthState => {
  const mfa = mfaReducer(state.mfa, action);
  const loads = loadsReducer(state.loads, action);
  const isUnchanged = mfa === state.mfa && loads === state.loads;
  return sessionReducer(isUnchanged ? state : { ...state, mfa, loads }, action);
};
