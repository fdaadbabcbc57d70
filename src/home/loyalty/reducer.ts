import { createReducer, type ActionsOf } from '@/core/createReducer';
import type * as actions from './actions';
import { loyaltiesInitialState, type LoyaltiesState, type LoyaltyPart } from './state';

const endLoad = (part: LoyaltyPart, state: LoyaltiesState) => ({ [part]: { ...state[part], load: false } });

export const loyaltiesReducer = createReducer<LoyaltiesState, ActionsOf<typeof actions>>(
  loyaltiesInitialState,
  {
    SET_JAKALA_STATUS_VALUE: (status) => ({ status }),

    GET_JAKALA_SSO_INFO_LOADING: () => ({ ssoInfo: { load: true } }),
    GET_JAKALA_SSO_INFO_SUCCESS: (data) => ({ ssoInfo: { data, load: false } }),
    GET_JAKALA_SSO_INFO_ERROR: (_, state) => endLoad('ssoInfo', state),
    GET_JAKALA_SALDO_PUNTI_LOADING: (_, { catalogPoints }) => ({
      catalogPoints: { ...catalogPoints, load: true },
    }),
    GET_JAKALA_SALDO_PUNTI_SUCCESS: (data) => ({ catalogPoints: { data, load: false } }),
    GET_JAKALA_SALDO_PUNTI_ERROR: (_, state) => endLoad('catalogPoints', state),
    GET_JAKALA_INSTANT_WIN_LOADING: () => ({ instantWin: { load: true } }),
    GET_JAKALA_INSTANT_WIN_SUCCESS: (data) => ({ instantWin: { data, load: false } }),
    GET_JAKALA_INSTANT_WIN_ERROR: (_, state) => endLoad('instantWin', state),
    RESET_JAKALA_LOADING: endLoad,

    GET_ADS_STATUS_LOADING: () => ({ adLoading: true, adError: undefined }),
    GET_ADS_STATUS_SUCCESS: (ads) => ({ adLoading: false, ads }),
    SET_AD_STATUS_BY_CODE_LOADING: (code, { ads }) => ({
      adLoading: true,
      adError: undefined,
      ads: ads.map((ad) => (ad.code === code ? { ...ad, activeByDefault: false } : ad)),
    }),
    SET_AD_STATUS_BY_CODE_SUCCESS: () => ({ adLoading: false }),
    SET_ADS_ERROR: (adError) => ({ adLoading: false, adError }),
  },
);
