import { select, type SagaGenerator } from 'typed-redux-saga';
import type { Ending } from '@/ui/modals/withLoadingModal';
import { getInputRegistration, getUserInfoForRegistration } from '../selectors';
import { findCustomersOf } from './checkEmail';
import { refuseEmailOfAnother, refuseForNow } from './endings';

/** The e-mail must be free, or belong to the very customer who signs up. */
export function* checkEmailAlreadyRegistered(): SagaGenerator<Ending | undefined> {
  const { email } = yield* select(getInputRegistration);
  const client = yield* select(getUserInfoForRegistration);
  const customers = client && (yield* findCustomersOf(email));
  if (!customers) return refuseForNow;
  return ['', client.clientCode].includes(customers.join()) ? undefined : refuseEmailOfAnother;
}
