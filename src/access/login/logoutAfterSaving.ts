import { call, delay, put, race, select, take } from 'typed-redux-saga';
import { doLogout } from '@/core/session';
import type { RootState } from '@/core/state';
import { showWarning } from '@/core/showWarning';
import { areNotificationTopicsSaving } from '@/home/notifications/selectors';
import { withLoadingModal } from '@/ui/modals/withLoadingModal';
import { isProfileSaving } from '../selectors';

/** A logout waits no longer than this. */
const PATIENCE = 5000;

const isSaving = (state: RootState) => isProfileSaving(state) || areNotificationTopicsSaving(state);

function* untilSaved() {
  while (yield* select(isSaving)) yield* take('*');
  // A save that has ended asks for its record at once: that must still belong to this session.
  yield* delay(0);
}

/** The end of the session cancels what is still being saved, so that goes out before. */
export function* logoutAfterSaving() {
  if (yield* select(isSaving)) {
    yield* withLoadingModal(function* () {
      const { isLate } = yield* race({ isSaved: call(untilSaved), isLate: delay(PATIENCE) });
      if (isLate) showWarning('insurances.service_error');
    });
  }
  yield* put(doLogout());
}
