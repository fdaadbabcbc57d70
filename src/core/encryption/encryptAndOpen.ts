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
  payload: { data, open, subject, prepare, onError },
}: ReturnType<typeof encryptAndOpenLoading>): SagaGenerator<void> {
  const screen = getTopRoute();
  const isPending = () => pendingSubjects.get(screen) === subject;
  if (!data || isPending()) return;
  pendingSubjects.set(screen, subject);
  try {
    if (prepare) yield* call(prepare);
    const text = yield* onError ? untilLate(encrypt(data)) : encrypt(data);
    const showResult = text ? () => open(text) : onError;
    // A link that the customer has opened meanwhile replaces the page.
    if (!showResult || !isPending() || hasPendingNavigation()) return;
    // The session may be being renewed, for example after the question about the position.
    navigateAfterLoading(() => {
      if (getTopRoute() === screen) showResult();
    });
  } finally {
    if (isPending()) pendingSubjects.delete(screen);
  }
}
