import type { SagaGenerator } from 'typed-redux-saga';
import { fetchGen } from '@/core/backend/fetchGen';
import type { closeSessionLoading } from '../actions/uploads';

/** The app has forgotten the session by then: whether the backend closes it changes nothing for the customer. */
export function* closeSession({ apiParams }: ReturnType<typeof closeSessionLoading>): SagaGenerator<void> {
  if (!apiParams.params.SessionId) return;
  try {
    yield* fetchGen(apiParams);
  } catch {
    // The backend gives up a session that nobody uses.
  }
}
