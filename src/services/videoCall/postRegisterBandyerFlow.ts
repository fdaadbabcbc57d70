import { call, put, take } from 'typed-redux-saga';
import { getDeviceUniqueId } from '@/core/configuration/native';
import { failure, withLoadingModal } from '@/ui/modals/withLoadingModal';
import { type postRegisterBandyerFlowLoading, postRegisterBandyerLoading } from './actions';
import { POST_REGISTER_BANDYER_ERROR, POST_REGISTER_BANDYER_SUCCESS } from './actionTypes';
import { obtainPermissionsCaller } from './obtainPermissionsCaller';

export function* postRegisterBandyerFlow({
  payload: assistanceType,
}: ReturnType<typeof postRegisterBandyerFlowLoading>) {
  if (!(yield* obtainPermissionsCaller())) return;
  yield* withLoadingModal(function* () {
    yield* put(postRegisterBandyerLoading(assistanceType, yield* call(getDeviceUniqueId)));
    const { type } = yield* take([POST_REGISTER_BANDYER_SUCCESS, POST_REGISTER_BANDYER_ERROR]);
    if (type === POST_REGISTER_BANDYER_ERROR) return failure();
  });
}
