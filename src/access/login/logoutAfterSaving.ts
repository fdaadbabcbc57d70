import type { Action } from 'redux';
import { call, delay, put, race, select, take } from 'typed-redux-saga';
import { doLogout } from '@/core/session';
import type { RootState } from '@/core/state';
import { showWarning } from '@/core/showWarning';
import { POST_NOTIFICATIONS_CONFIG_ERROR } from '@/home/notifications/actionTypes';
import { areNotificationTopicsSaving } from '@/home/notifications/selectors';
import { withLoadingModal } from '@/ui/modals/withLoadingModal';
import { isProfileSaving } from '../selectors';

const SAVE_TIMEOUT = 5000;

const isSaving = (state: RootState) => isProfileSaving(state) || areNotificationTopicsSaving(state);

function* waitUntilSaved() {
  while (yield* select(isSaving)) {
    const { type } = yield* take<Action>('*');
    // Only the switch of the topic would show the error, and it's out of sight by now.
    const isTopicLost =
      type === POST_NOTIFICATIONS_CONFIG_ERROR && !(yield* select(areNotificationTopicsSaving));
    if (isTopicLost) showWarning('insurances.service_error');
  }
  // A finished save reloads the customer record at once: that request must still belong to this session.
  yield* delay(0);
}

/** A logout cancels pending saves, so it waits for them first. */
export function* logoutAfterSaving() {
  if (yield* select(isSaving)) {
    yield* withLoadingModal(function* () {
      const { isLate } = yield* race({ isSaved: call(waitUntilSaved), isLate: delay(SAVE_TIMEOUT) });
      if (isLate) showWarning('insurances.service_error');
    });
  }
  yield* put(doLogout());
}
