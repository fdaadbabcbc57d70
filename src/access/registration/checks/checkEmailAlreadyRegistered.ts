import type { SagaGenerator } from 'typed-redux-saga';
import type { ShowResult } from '@/ui/modals/withLoadingModal';
import { findCustomersOf } from './checkEmail';
import { showEmailTaken, showServiceError } from './results';

/** The e-mail must be unused, or belong to this customer already. */
export function* checkEmailAlreadyRegistered(
  email: string,
  clientCode: string,
): SagaGenerator<ShowResult | undefined> {
  const customers = yield* findCustomersOf(email);
  if (!customers) return showServiceError;
  return ['', clientCode].includes(customers.join()) ? undefined : showEmailTaken;
}
