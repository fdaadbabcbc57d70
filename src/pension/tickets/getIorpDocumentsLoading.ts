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
import { findEmployeeForm, readDocuments } from '../models/documents';
import type { DocumentTreeRecord } from '../models/records';
import { openBlankForm } from '../openBlankForm';

export function* getIorpDocumentsLoading({
  payload: { contract, isEmployeeRequest, originScreen, formToOpen },
  apiParams,
}: ReturnType<typeof getIorpDocumentsLoadingAction>) {
  const isOriginOpen = () => originScreen !== undefined && isOpen(originScreen);
  const showError = () =>
    navigateTo(Screens.error, { title: localeManager('iorp.iorp_get_documents_error') });

  try {
    const { Albero } = yield* fetchPensionResponse<{ Albero: DocumentTreeRecord }>(apiParams, {
      auth: false,
    });
    const documents = readDocuments(Albero, isEmployeeRequest);
    yield* put(getIorpDocumentsSuccessAction(contract, documents));
    if (!formToOpen || !isOriginOpen()) return;
    const form = findEmployeeForm(documents, formToOpen);
    if (form) openBlankForm(form);
    else showError();
  } catch {
    yield* put(getIorpDocumentsErrorAction(contract));
    if (isOriginOpen()) showError();
  }
}
