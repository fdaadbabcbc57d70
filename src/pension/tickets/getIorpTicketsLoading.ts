import type { Action } from 'redux';
import { put } from 'typed-redux-saga';
import { readEach } from '@/core/backend/readEach';
import { untilInterrupted } from '@/core/workers/untilInterrupted';
import {
  getIorpTicketsErrorAction,
  type getIorpTicketsLoadingAction,
  getIorpTicketsSuccessAction,
} from '../actions';
import { GET_IORP_TICKETS_LOADING } from '../actionTypes';
import { fetchPensionResponse } from '../fetchPensionResponse';
import type { TicketRecord } from '../models/records';
import { readTicket } from '../models/ticket';

type Load = ReturnType<typeof getIorpTicketsLoadingAction>;

/** A newer load of the same policy cancels this one, whose list may lack the latest ticket. */
const isReloaded = (insuranceNumber: string) => (action: Action) =>
  action.type === GET_IORP_TICKETS_LOADING && (action as Load).payload === insuranceNumber;

export function* getIorpTicketsLoading({ payload: insuranceNumber, apiParams }: Load) {
  try {
    const { Tickets } = yield* untilInterrupted(
      fetchPensionResponse<{ Tickets?: { IORPTicket?: TicketRecord[] } }>(apiParams),
      isReloaded(insuranceNumber),
    );
    const tickets = readEach(Tickets?.IORPTicket ?? [], readTicket);
    yield* put(getIorpTicketsSuccessAction(insuranceNumber, tickets));
  } catch {
    yield* put(getIorpTicketsErrorAction(insuranceNumber));
  }
}
