import type { Action } from 'redux';
import { all, put, select, type SagaGenerator } from 'typed-redux-saga';
import { getUserInformation } from '@/access/selectors';
import { ApiPaths } from '@/core/backend/apiPaths';
import { expectList } from '@/core/backend/expectList';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { readEach } from '@/core/backend/readEach';
import { closeScreens } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import type { RootState } from '@/core/state';
import { untilInterrupted } from '@/core/workers/untilInterrupted';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import { today } from '@/policies/model/rules/days';
import { getInsurances } from '@/policies/model/selectors/slice';
import { type ShowResult, failure, withLoadingModal } from '@/ui/modals/withLoadingModal';
import {
  getBookingHistoryInfoDocumentsSuccessAction,
  type getBookingHistoryInfoLoadingAction,
  getBookingHistoryInfoSuccessAction,
  type resetBookingKeyAction,
} from '../actions';
import { RESET_BOOKING_KEY } from '../actionTypes';
import { type BookingResponse, getErrorParams, isAccepted } from '../bookingResponse';
import { type BookingHistory, BookingHistoryStatuses } from '../models/bookingHistory';
import { getPolicyParams } from '../sending/buildBookingParams';
import {
  type DocumentRecord,
  type HistoryRecord,
  readBookingHistory,
  readDocuments,
} from './readBookingHistory';

function* fetchHistories(policy: InsuranceDetailModel) {
  const user = yield* select(getUserInformation);
  const cards = yield* select(getInsurances);
  return yield* fetchOrThrow<BookingResponse<{ Lista_richiesta?: HistoryRecord[] }>>({
    apiPath: ApiPaths.getBookingHistory,
    method: 'post',
    params: {
      ...getPolicyParams(policy),
      CodiceFiscale: user?.fiscalCode,
      DataDa: cards.find(({ id }) => id === policy.key)?.creationDate,
      DataA: today().format('DD/MM/YYYY'),
      Nome: user?.name,
      Cognome: user?.surname,
    },
  });
}

function* loadHistories(policy: InsuranceDetailModel): SagaGenerator<ShowResult | void> {
  try {
    const response = yield* fetchHistories(policy);
    if (!isAccepted(response)) return failure(getErrorParams(response));
    const records = expectList(response.Lista_richiesta, Boolean(response.Result.Esito));
    yield* put(getBookingHistoryInfoSuccessAction(readEach(records, readBookingHistory)));
  } catch {
    return failure({ onAcknowledgePress: () => closeScreens(Screens.bookingHistory) });
  }
}

function* fetchDocuments({ id, status }: BookingHistory) {
  try {
    const response = yield* fetchOrThrow<BookingResponse<{ Lista_digitali?: DocumentRecord[] }>>({
      apiPath: ApiPaths.getBookingHistoryDetail,
      method: 'post',
      params: { IdRichiesta: id },
    });
    return isAccepted(response)
      ? readDocuments(response.Lista_digitali ?? [], status === BookingHistoryStatuses.denied)
      : [];
  } catch {
    return [];
  }
}

function* loadDocuments(item: BookingHistory) {
  yield* put(getBookingHistoryInfoDocumentsSuccessAction(item.id, yield* fetchDocuments(item)));
}

function* load(policy: InsuranceDetailModel): SagaGenerator<void> {
  yield* withLoadingModal(() => loadHistories(policy));
  const histories = yield* select(({ booking }: RootState) => booking.histories);
  yield* all(histories.filter(({ loading }) => loading).map(loadDocuments));
}

const isLeft = (action: Action) =>
  action.type === RESET_BOOKING_KEY &&
  (action as ReturnType<typeof resetBookingKeyAction>).payload === 'histories';

/** Loads the policy's earlier requests, then the documents of each. Cancelled when the list is closed. */
export function* getBookingHistoryInfo({ payload }: ReturnType<typeof getBookingHistoryInfoLoadingAction>) {
  yield* untilInterrupted(load(payload), isLeft);
}
