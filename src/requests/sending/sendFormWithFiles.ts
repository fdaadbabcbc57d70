import { put, select, type SagaGenerator } from 'typed-redux-saga';
import { closeSessionLoading } from '../actions/uploads';
import { getFiles, getFrontForm, getSessionId } from '../selectors';
import { areFilesReady } from '../uploads/files';
import { type Sending, sendForm } from './sendForm';

interface SendingWithFiles<Answer> extends Omit<Sending<Answer>, 'send'> {
  /** The call names the session, if there is one: that is how the files go with the form. */
  send: (SessionId?: string) => SagaGenerator<Answer>;
}

/** Sends the form in front. Nothing leaves while a file is on its way; accepted files belong to the backend. */
export function* sendFormWithFiles<Answer>({
  send,
  afterwards,
  ...rest
}: SendingWithFiles<Answer>): SagaGenerator<void> {
  const form = yield* select(getFrontForm);
  const session = yield* select(getSessionId);
  if (!areFilesReady(yield* select(getFiles))) return;

  yield* sendForm<Answer>({
    ...rest,
    send: () => send(session),
    *afterwards(answer) {
      if (form) yield* put(closeSessionLoading(form, session));
      if (afterwards) yield* afterwards(answer);
    },
  });
}
