import type { SagaGenerator } from 'typed-redux-saga';
import { fetchGen } from '@/core/backend/fetchGen';
import type { closeSessionLoading } from '../actions/uploads';

/** The store has removed the session already, so a failure doesn't concern the customer. */
export function* closeSession({ apiParams }: ReturnType<typeof closeSessionLoading>): SagaGenerator<void> {
  if (!apiParams.params.SessionId) return;
  try {
    yield* fetchGen(apiParams);
  } catch {
    // The backend drops unused sessions by itself.
  }
}
