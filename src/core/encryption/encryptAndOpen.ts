import { call, type SagaGenerator } from 'typed-redux-saga';
import { hasPendingNavigation, navigateAfterLoading } from '@/core/navigation/loadingModal';
import { getTopRoute } from '@/core/navigation/navigator';
import { untilLate } from '@/core/workers/untilLate';
import type { encryptAndOpenLoading } from './actions';
import { encrypt } from './encrypt';

/**
 * The pending request of each screen, by route object. New params make a new object, so a request for the
 * previous policy no longer counts.
 */
const pendingSubjects = new Map<object | undefined, string>();

export function* encryptAndOpen({
  payload: { data, open, subject, prepare, onFailure },
}: ReturnType<typeof encryptAndOpenLoading>): SagaGenerator<void> {
  const screen = getTopRoute();
  const isPending = () => pendingSubjects.get(screen) === subject;
  if (!data || isPending()) return;
  pendingSubjects.set(screen, subject);
  try {
    if (prepare) yield* call(prepare);
    const text = yield* onFailure ? untilLate(encrypt(data)) : encrypt(data);
    const showResult = text ? () => open(text) : onFailure;
    // A link that was opened meanwhile is the customer's later choice.
    if (!showResult || !isPending() || hasPendingNavigation()) return;
    // The session may be being renewed, for example after the question about the position.
    navigateAfterLoading(() => {
      if (getTopRoute() === screen) showResult();
    });
  } finally {
    if (isPending()) pendingSubjects.delete(screen);
  }
}
