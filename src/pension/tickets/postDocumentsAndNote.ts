import type { SagaGenerator } from 'typed-redux-saga';
import { ApiPaths } from '@/core/backend/apiPaths';
import { fetchPensionResponse } from '../fetchPensionResponse';

interface DocumentsAndNote {
  IdTicket: string;
  Stato: string;
  /** Upload session whose files are attached to the ticket. */
  SessionID?: string;
  Nota?: string;
}

export function* postDocumentsAndNote(params: DocumentsAndNote): SagaGenerator<void> {
  yield* fetchPensionResponse({
    apiPath: ApiPaths.postUploadDocumentsAndNote,
    method: 'post',
    params: { ...params },
  });
}
