import type { SagaGenerator } from 'typed-redux-saga';
import { keepHere } from '@/core/navigation/loadingModal';
import { getTopRoute } from '@/core/navigation/navigator';
import { forgetForm } from '@/core/navigation/openForms';
import type { LoadingModalParams } from '@/ui/modals/params';
import { type Ending, failure, withLoadingModal } from '@/ui/modals/withLoadingModal';

export interface Sending<Answer> {
  /** The one call by which the backend accepts the form, or doesn't. */
  send: () => SagaGenerator<Answer>;
  isAccepted: (answer: Answer) => boolean;
  /** What else is to be done with an accepted form. Its failure is no failure of the form. */
  afterwards?: (answer: Answer) => SagaGenerator<void>;
  accepted: Ending;
  /** The answer may say why; there is none when the call failed. */
  refused?: (answer?: Answer) => Ending;
  /** What the customer reads while he waits. */
  loading?: LoadingModalParams;
}

/** Sends what a customer has filled in and waits for. Bound with `onFirst`, a second press does nothing. */
export function* sendForm<Answer>({
  send,
  isAccepted,
  afterwards,
  accepted,
  refused = () => failure(),
  loading,
}: Sending<Answer>): SagaGenerator<void> {
  const form = getTopRoute()?.key;
  const refuse = (answer?: Answer) => {
    keepHere();
    return refused(answer);
  };

  yield* withLoadingModal(function* () {
    let answer: Answer;
    try {
      answer = yield* send();
      if (!isAccepted(answer)) return refuse(answer);
    } catch {
      return refuse();
    }
    forgetForm(form);
    try {
      if (afterwards) yield* afterwards(answer);
    } catch (error) {
      if (__DEV__) console.warn('What follows an accepted form crashed', String(error));
    }
    return accepted;
  }, loading);
}
