import type { SagaGenerator } from 'typed-redux-saga';
import { type Ending, failure, withLoadingModal } from '@/ui/modals/withLoadingModal';

export interface Sending<Answer> {
  /** The one call by which the backend accepts the form, or doesn't. */
  send: () => SagaGenerator<Answer>;
  isAccepted: (answer: Answer) => boolean;
  /** What else is to be done with an accepted form. Its failure is no failure of the form. */
  afterwards?: (answer: Answer) => SagaGenerator<void>;
  accepted: Ending;
  refused?: Ending;
}

function* ask<Answer>({ send, isAccepted }: Sending<Answer>): SagaGenerator<{ answer: Answer } | undefined> {
  try {
    const answer = yield* send();
    return isAccepted(answer) ? { answer } : undefined;
  } catch {
    return undefined;
  }
}

/** Sends what a customer has filled in and waits for. Bound with `onFirst`, a second press does nothing. */
export function* sendForm<Answer>(sending: Sending<Answer>): SagaGenerator<void> {
  yield* withLoadingModal(function* () {
    const acceptance = yield* ask(sending);
    if (!acceptance) return sending.refused ?? failure();
    try {
      if (sending.afterwards) yield* sending.afterwards(acceptance.answer);
    } catch (error) {
      if (__DEV__) console.warn('What follows an accepted form crashed', String(error));
    }
    return sending.accepted;
  });
}
