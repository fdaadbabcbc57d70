import type { SagaGenerator } from 'typed-redux-saga';
import type { Ending } from '@/ui/modals/withLoadingModal';
import { findCustomersOf } from './checkEmail';
import { refuseEmailOfAnother, refuseForNow } from './endings';

/** The e-mail must be free, or belong to the very customer who signs up. */
export function* checkEmailAlreadyRegistered(
  email: string,
  clientCode: string,
): SagaGenerator<Ending | undefined> {
  const customers = yield* findCustomersOf(email);
  if (!customers) return refuseForNow;
  return ['', clientCode].includes(customers.join()) ? undefined : refuseEmailOfAnother;
}
