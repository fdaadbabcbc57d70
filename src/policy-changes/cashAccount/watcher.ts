import { onFirst } from '@/core/workers/take';
import { POST_REQUEST_MNG_PLAN_LOADING, POST_REQUEST_REDEMPTION_LOADING } from './actionTypes';
import { requestManage } from './requestManage';
import { requestRedemption } from './requestRedemption';

export function* actionWatcher() {
  yield onFirst(POST_REQUEST_REDEMPTION_LOADING, requestRedemption);
  yield onFirst(POST_REQUEST_MNG_PLAN_LOADING, requestManage);
}
