import { put, select, type SagaGenerator } from 'typed-redux-saga';
import { closeSessionLoading, setSubmitting } from '../actions/uploads';
import { getFiles, getActiveFormId, getSessionId, getUpload } from '../selectors';
import { areFilesReady } from '../uploads/files';
import { type SendFormOptions, sendForm } from './sendForm';

interface SendFormWithFilesOptions<Answer> extends Omit<SendFormOptions<Answer>, 'send'> {
  /** The call names the session, if there is one: that is how the files go with the form. */
  send: (SessionId?: string) => SagaGenerator<Answer>;
}

/**
 * Sends the form in front. Nothing leaves while a file is on its way. Accepted files belong to the backend; until then
 * their session stays open, even if a link takes the customer away from the form.
 */
export function* sendFormWithFiles<Answer>({
  send,
  onSuccess,
  ...rest
}: SendFormWithFilesOptions<Answer>): SagaGenerator<void> {
  const form = yield* select(getActiveFormId);
  const session = yield* select(getSessionId);
  if (!areFilesReady(yield* select(getFiles))) return;

  let isAccepted = false;
  yield* put(setSubmitting(form, true));
  yield* sendForm<Answer>({
    ...rest,
    send: () => send(session),
    *onSuccess(answer) {
      isAccepted = true;
      if (onSuccess) yield* onSuccess(answer);
    },
  });
  const upload = yield* select(getUpload, form);
  // Without a file to wait for, the form may have been sent before its session was there.
  yield* put(
    isAccepted || !upload
      ? closeSessionLoading(form, session ?? upload?.session)
      : setSubmitting(form, false),
  );
}
