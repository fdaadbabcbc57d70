import { put } from 'typed-redux-saga';
import { ensureClientCode } from '@/access/customer/ensureCustomer';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { failure, success, withLoadingModal } from '@/ui/modals/withLoadingModal';
import { getWeatherLocationsLoading, NEW_PLACE, type setWeatherLocationLoading } from './actions';

interface Response {
  Success?: boolean;
  /** Id of the saved place; 0 or missing after a removal. */
  IdZona?: string | number;
}

export function* setWeatherLocation({
  payload: id,
  apiParams,
}: ReturnType<typeof setWeatherLocationLoading>) {
  yield* withLoadingModal(function* () {
    yield* ensureClientCode();
    const response = yield* fetchOrThrow<Response | ''>(apiParams);
    // An empty response is fine after a removal, but an addition needs an id.
    if (!response) return id === NEW_PLACE ? failure() : undefined;

    const isThere = Number(response.IdZona ?? 0) !== 0;
    if (id === NEW_PLACE) return isThere ? undefined : failure();
    if (response.Success === false) return failure();
    if (!isThere) return success({ title: 'Luogo eliminato' });
  });
  // Reload after errors too: the change may have been saved although its response was lost.
  yield* put(getWeatherLocationsLoading());
}
