import { put } from 'typed-redux-saga';
import { fetchAnswer } from '@/core/backend/fetchAnswer';
import {
  getIorpTicketsErrorAction,
  getIorpTicketsSuccessAction,
  type getIorpTicketsLoadingAction,
} from '../actions';
import type { TicketRecord } from '../models/records';
import { readTicket } from '../models/ticket';

interface Answer {
  Success?: boolean;
  Tickets: { IORPTicket: TicketRecord[] };
}

/** What the customer has asked for about a policy. */
export function* getIorpTickets({
  payload: insuranceNumber,
  apiParams,
}: ReturnType<typeof getIorpTicketsLoadingAction>) {
  try {
    const { Success, Tickets } = yield* fetchAnswer<Answer>(apiParams);
    if (!Success) throw new Error('The tickets were refused');
    yield* put(getIorpTicketsSuccessAction(insuranceNumber, Tickets.IORPTicket.map(readTicket)));
  } catch {
    yield* put(getIorpTicketsErrorAction(insuranceNumber));
  }
}
