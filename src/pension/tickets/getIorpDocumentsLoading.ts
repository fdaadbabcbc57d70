import { put } from 'typed-redux-saga';
import { isOpen, navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { localeManager } from '@/core/texts/localeManager';
import {
  getIorpDocumentsErrorAction,
  type getIorpDocumentsLoadingAction,
  getIorpDocumentsSuccessAction,
} from '../actions';
import { fetchPensionResponse } from '../fetchPensionResponse';
import { readDocuments } from '../models/documents';
import type { DocumentTreeRecord } from '../models/records';

export function* getIorpDocumentsLoading({
  payload: { contract, isEmployeeRequest, originScreen },
  apiParams,
}: ReturnType<typeof getIorpDocumentsLoadingAction>) {
  try {
    const { Albero } = yield* fetchPensionResponse<{ Albero: DocumentTreeRecord }>(apiParams, {
      auth: false,
    });
    yield* put(getIorpDocumentsSuccessAction(contract, readDocuments(Albero, isEmployeeRequest)));
  } catch {
    yield* put(getIorpDocumentsErrorAction(contract));
    if (originScreen && isOpen(originScreen))
      navigateTo(Screens.error, { title: localeManager('iorp.iorp_get_documents_error') });
  }
}
