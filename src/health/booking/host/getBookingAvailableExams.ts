import { put } from 'typed-redux-saga';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { capitalizeFirstLetter } from '@/core/formatters/texts';
import {
  type getBookingAvailableExamsLoadingAction,
  getBookingAvailableExamsSuccessAction,
  resetBookingKeyAction,
} from '../actions';

interface Response {
  Lista_prestazioni?: { Nome_prestazione: string }[];
}

/** When the request fails, the exams loaded before stay. */
export function* getBookingAvailableExams({
  apiParams,
}: ReturnType<typeof getBookingAvailableExamsLoadingAction>) {
  try {
    const { Lista_prestazioni: exams } = yield* fetchOrThrow<Response>(apiParams, { auth: false });
    if (!exams?.length) throw new Error('There are no exams');
    yield* put(
      getBookingAvailableExamsSuccessAction(
        exams.map(({ Nome_prestazione: name }) => capitalizeFirstLetter(name)),
      ),
    );
  } catch {
    yield* put(resetBookingKeyAction('loading'));
  }
}
