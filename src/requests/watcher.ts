import { put } from 'typed-redux-saga';
import { GET_MOCK_DATA_SUCCESS } from '@/core/demo/actionTypes';
import { onEvery, onLeading } from '@/core/workers/takeActions';
import { postDeleteAccount } from './account/postDeleteAccount';
import { cleanLocalRequestStatusAction } from './actions';
import { EDIT_PRIVACY_FLAGS, POST_DELETE_ACCOUNT_LOADING } from './actionTypes';
import { actionWatcher as appointmentWatcher } from './appointment/watcher';
import { editPrivacy } from './privacy/editPrivacy';
import { actionWatcher as sendingWatcher } from './sending/watcher';
import { actionWatcher as statusesWatcher } from './statuses/watcher';
import { actionWatcher as uploadsWatcher } from './uploads/watcher';

/** The demo starts without earlier requests. */
function* cleanLocalRequest() {
  yield* put(cleanLocalRequestStatusAction([]));
}

export function* actionWatcher() {
  yield* uploadsWatcher();
  yield* sendingWatcher();
  yield* statusesWatcher();
  yield* appointmentWatcher();
  yield onLeading(GET_MOCK_DATA_SUCCESS, cleanLocalRequest);
  yield onEvery(EDIT_PRIVACY_FLAGS, editPrivacy);
  yield onLeading(POST_DELETE_ACCOUNT_LOADING, postDeleteAccount);
}
