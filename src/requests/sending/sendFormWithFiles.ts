import { put, select, type SagaGenerator } from 'typed-redux-saga';
import { closeSessionLoading, setSubmitting } from '../actions/uploads';
import { getFiles, getActiveFormId, getSessionId, getUpload } from '../selectors';
import { areFilesReady } from '../uploads/files';
import { type SendFormOptions, sendForm } from './sendForm';

interface SendFormWithFilesOptions<Answer> extends Omit<SendFormOptions<Answer>, 'send'> {
  /** The call must include the session id, if there is one: the backend uses it to attach the files. */
  send: (SessionId?: string) => SagaGenerator<Answer>;
}

/**
 * Sends the active form, unless one of its files is still being uploaded or removed. The upload session stays
 * open until the backend has responded, even if a link closes the form meanwhile.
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
  // A form without files may be sent before its session has opened.
  yield* put(
    isAccepted || !upload
      ? closeSessionLoading(form, session ?? upload?.session)
      : setSubmitting(form, false),
  );
}
