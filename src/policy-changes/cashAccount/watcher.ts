import { onLeading } from '@/core/workers/takeActions';
import { POST_REQUEST_MNG_PLAN_LOADING, POST_REQUEST_REDEMPTION_LOADING } from './actionTypes';
import { requestManage } from './requestManage';
import { requestRedemption } from './requestRedemption';

export function* actionWatcher() {
  yield onLeading(POST_REQUEST_REDEMPTION_LOADING, requestRedemption);
  yield onLeading(POST_REQUEST_MNG_PLAN_LOADING, requestManage);
}
