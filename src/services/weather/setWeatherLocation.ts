import { put } from 'typed-redux-saga';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { failure, success, withLoadingModal } from '@/ui/modals/withLoadingModal';
import { getWeatherLocationsLoading, NEW_PLACE, type setWeatherLocationLoading } from './actions';

interface Answer {
  Success?: boolean;
  /** Of the place that there is now. */
  IdZona?: string | number;
}

export function* setWeatherLocation({
  payload: id,
  apiParams,
}: ReturnType<typeof setWeatherLocationLoading>) {
  yield* withLoadingModal(function* () {
    const answer = yield* fetchOrThrow<Answer | ''>(apiParams);
    // Without a word a place may be gone.
    if (!answer) return id === NEW_PLACE ? failure() : undefined;
    if (answer.Success === false) return failure();

    const isThere = Number(answer.IdZona ?? 0) !== 0;
    if (id === NEW_PLACE) return isThere ? undefined : failure();
    if (!isThere) return success({ title: 'Luogo eliminato' });
  });
  // When the answer is lost, the place may well have been added or removed.
  yield* put(getWeatherLocationsLoading());
}
