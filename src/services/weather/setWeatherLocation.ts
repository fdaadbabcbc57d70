import { put } from 'typed-redux-saga';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { failure, success, withLoadingModal } from '@/ui/modals/withLoadingModal';
import { getWeatherLocationsLoading, NEW_PLACE, type setWeatherLocationLoading } from './actions';

interface Answer {
  Success?: boolean;
  /** Id of the saved place; 0 or missing after a removal. */
  IdZona?: string | number;
}

export function* setWeatherLocation({
  payload: id,
  apiParams,
}: ReturnType<typeof setWeatherLocationLoading>) {
  yield* withLoadingModal(function* () {
    const answer = yield* fetchOrThrow<Answer | ''>(apiParams);
    // An empty response is fine after a removal, but an addition needs an id.
    if (!answer) return id === NEW_PLACE ? failure() : undefined;
    if (answer.Success === false) return failure();

    const isThere = Number(answer.IdZona ?? 0) !== 0;
    if (id === NEW_PLACE) return isThere ? undefined : failure();
    if (!isThere) return success({ title: 'Luogo eliminato' });
  });
  // Reload after errors too: the change may have been saved although its response was lost.
  yield* put(getWeatherLocationsLoading());
}
