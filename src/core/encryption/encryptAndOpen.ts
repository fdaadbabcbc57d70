import { call, type SagaGenerator } from 'typed-redux-saga';
import { getTopRoute } from '@/core/navigation/navigator';
import type { encryptAndOpenLoading } from './actions';
import { encrypt } from './encrypt';

/**
 * The pending request of each screen, by route object. New params make a new object, so a request for the
 * previous policy no longer counts.
 */
const pendingSubjects = new Map<object | undefined, string>();

export function* encryptAndOpen({
  payload: { data, open, subject, prepare },
}: ReturnType<typeof encryptAndOpenLoading>): SagaGenerator<void> {
  const screen = getTopRoute();
  const isPending = () => pendingSubjects.get(screen) === subject;
  if (!data || isPending()) return;
  pendingSubjects.set(screen, subject);
  try {
    if (prepare) yield* call(prepare);
    const text = yield* encrypt(data);
    if (text && isPending() && getTopRoute() === screen) open(text);
  } finally {
    if (isPending()) pendingSubjects.delete(screen);
  }
}
