import { onLeading, onLatest } from '@/core/workers/takeActions';
import * as types from './actionTypes';
import { getAdsStatusLoading, setAdStatusByCodeLoading } from './workers/ads';
import { getJakalaInstantWin } from './workers/getJakalaInstantWin';
import { getJakalaSaldoPunti } from './workers/getJakalaSaldoPunti';
import { getJakalaSSOInfo } from './workers/getJakalaSSOInfo';
import { enableToursAfterLoyalty } from './workers/enableToursAfterLoyalty';

export function* actionWatcher() {
  // Latest: a retry replaces a request whose response may be lost.
  yield onLatest(types.GET_JAKALA_SALDO_PUNTI_LOADING, getJakalaSaldoPunti);
  yield onLatest(types.GET_JAKALA_INSTANT_WIN_LOADING, getJakalaInstantWin);
  yield onLatest(types.GET_JAKALA_SSO_INFO_LOADING, getJakalaSSOInfo);
  // Waits until the points and the contests have loaded.
  yield onLatest(types.GET_JAKALA_SSO_INFO_SUCCESS, enableToursAfterLoyalty);
  yield onLeading(types.GET_ADS_STATUS_LOADING, getAdsStatusLoading);
  yield onLeading(types.SET_AD_STATUS_BY_CODE_LOADING, setAdStatusByCodeLoading);
}
