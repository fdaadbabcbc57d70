import type { SagaGenerator } from 'typed-redux-saga';
import { ApiPaths } from '@/core/backend/apiPaths';
import { clock } from '@/core/clock';
import type { Ending } from '@/ui/modals/withLoadingModal';
import { ask, readList } from './ask';
import { refuseRegistered, refuseUnchecked } from './endings';

/** Resolves to the codes of the customers who sign in with this e-mail, or to nothing when nobody can tell. */
export function* findCustomersOf(Email?: string, SoloSeRegistrato = true) {
  const Timestamp = new Date(clock.now()).toISOString();
  const answer = yield* ask(ApiPaths.registrationUserCrypt, { Email, Timestamp, SoloSeRegistrato });
  return readList<string>(answer);
}

/** Nobody may use the e-mail yet. */
export function* checkEmail(email?: string, registeredOnly?: boolean): SagaGenerator<Ending | undefined> {
  const customers = yield* findCustomersOf(email, registeredOnly);
  if (!customers) return refuseUnchecked;
  return customers.length > 0 ? refuseRegistered : undefined;
}
