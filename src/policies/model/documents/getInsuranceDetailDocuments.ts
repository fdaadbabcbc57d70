import { expectRecord } from '@/core/backend/expectRecord';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import {
  getInsuranceDetailDocumentsError,
  getInsuranceDetailDocumentsSuccess,
  type getInsuranceDetailDocumentsLoading,
} from '../actions/detailParts';
import { loadPart } from '../openPolicy/loadPart';
import type { DocumentRecord } from './documentRecord';

interface Response {
  GetDocumentiByPolizzaResult?: DocumentRecord[];
}

export const getInsuranceDetailDocuments = ({
  payload: key,
  apiParams,
}: ReturnType<typeof getInsuranceDetailDocumentsLoading>) =>
  loadPart(key, 'documents', {
    *fetch() {
      return expectRecord(yield* fetchOrThrow<Response>(apiParams)).GetDocumentiByPolizzaResult ?? [];
    },
    success: getInsuranceDetailDocumentsSuccess,
    error: getInsuranceDetailDocumentsError,
  });
