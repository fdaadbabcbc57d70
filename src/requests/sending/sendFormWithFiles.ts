import { put, select, type SagaGenerator } from 'typed-redux-saga';
import { closeSessionLoading, setSubmitting } from '../actions/uploads';
import { getFiles, getActiveFormId, getSessionId, getUpload } from '../selectors';
import { areFilesReady } from '../uploads/files';
import { type SendFormOptions, sendForm } from './sendForm';

interface SendFormWithFilesOptions<Response> extends Omit<SendFormOptions<Response>, 'send'> {
  /** The call must include the session id, if there is one: the backend uses it to attach the files. */
  send: (SessionId?: string) => SagaGenerator<Response>;
}

/**
 * Sends the active form, unless one of its files is still being uploaded or removed. The upload session stays
 * open until the backend has responded, even if a link closes the form meanwhile.
 */
export function* sendFormWithFiles<Response>({
  send,
  onSuccess,
  ...rest
}: SendFormWithFilesOptions<Response>): SagaGenerator<void> {
  const form = yield* select(getActiveFormId);
  const session = yield* select(getSessionId);
  if (!areFilesReady(yield* select(getFiles))) return;

  let isAccepted = false;
  yield* put(setSubmitting(form, true));
  yield* sendForm<Response>({
    ...rest,
    send: () => send(session),
    *onSuccess(response) {
      isAccepted = true;
      if (onSuccess) yield* onSuccess(response);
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
