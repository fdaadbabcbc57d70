import { onFirst, onLatest } from '@/core/workers/take';
import * as types from './actionTypes';
import { getAdsStatusLoading, setAdStatusByCodeLoading } from './workers/ads';
import { getJakalaInstantWin } from './workers/getJakalaInstantWin';
import { getJakalaSaldoPunti } from './workers/getJakalaSaldoPunti';
import { getJakalaSSOInfo } from './workers/getJakalaSSOInfo';
import { startTours } from './workers/startTours';

export function* actionWatcher() {
  yield onFirst(types.GET_JAKALA_SALDO_PUNTI_LOADING, getJakalaSaldoPunti);
  yield onFirst(types.GET_JAKALA_INSTANT_WIN_LOADING, getJakalaInstantWin);
  yield onFirst(types.GET_JAKALA_SSO_INFO_LOADING, getJakalaSSOInfo);
  // It waits for what the two loads bring, and holds up neither.
  yield onLatest(types.GET_JAKALA_SSO_INFO_SUCCESS, startTours);
  yield onFirst(types.GET_ADS_STATUS_LOADING, getAdsStatusLoading);
  yield onFirst(types.SET_AD_STATUS_BY_CODE_LOADING, setAdStatusByCodeLoading);
}
