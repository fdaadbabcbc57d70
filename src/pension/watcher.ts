import { onLatest } from '@/core/workers/take';
import { GET_IORP_TICKETS_LOADING } from './actionTypes';
import { getIorpTickets } from './getIorpTickets';

export function* actionWatcher() {
  yield onLatest(GET_IORP_TICKETS_LOADING, getIorpTickets);
}
