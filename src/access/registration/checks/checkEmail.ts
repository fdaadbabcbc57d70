import type { SagaGenerator } from 'typed-redux-saga';
import { ApiPaths } from '@/core/backend/apiPaths';
import { clock } from '@/core/clock';
import type { ShowResult } from '@/ui/modals/withLoadingModal';
import { callEncrypted, parseList } from './callEncrypted';
import { showAlreadyRegistered, showGenericError } from './results';

/**
 * Resolves to the codes of the customers who sign in with this e-mail, or to `undefined` if the request
 * fails.
 */
export function* findCustomersOf(Email?: string, SoloSeRegistrato = true) {
  const Timestamp = new Date(clock.now()).toISOString();
  const response = yield* callEncrypted(ApiPaths.registrationUserCrypt, {
    Email,
    Timestamp,
    SoloSeRegistrato,
  });
  return parseList<string>(response);
}

/** Resolves to an error if a customer already uses the e-mail. */
export function* checkEmail(email?: string, registeredOnly?: boolean): SagaGenerator<ShowResult | undefined> {
  const customers = yield* findCustomersOf(email, registeredOnly);
  if (!customers) return showGenericError;
  return customers.length > 0 ? showAlreadyRegistered : undefined;
}
