import { put } from 'typed-redux-saga';
import { fetchAnswer } from '@/core/backend/fetchAnswer';
import { postReadNotificationSuccess, type postReadNotificationLoading } from '../actions';

/** The notice has gone already; one whose call fails comes again with the next list. */
export function* postReadNotification({ apiParams }: ReturnType<typeof postReadNotificationLoading>) {
  try {
    const { Success } = yield* fetchAnswer<{ Success?: boolean }>(apiParams);
    if (Success) yield* put(postReadNotificationSuccess());
  } catch {}
}
