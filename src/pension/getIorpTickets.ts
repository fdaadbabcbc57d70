import { put } from 'typed-redux-saga';
import { fetchAnswer } from '@/core/backend/fetchAnswer';
import { setInsuranceDetailTicketsAction } from '@/policies/model/actions';
import {
  getIorpTicketsErrorAction,
  getIorpTicketsSuccessAction,
  type getIorpTicketsLoadingAction,
} from './actions';

interface Answer {
  Success?: boolean;
  Tickets: { IORPTicket: unknown[] };
}

/** What the customer has asked for about a policy; its detail shows it. */
export function* getIorpTickets({ apiParams }: ReturnType<typeof getIorpTicketsLoadingAction>) {
  try {
    const { Success, Tickets } = yield* fetchAnswer<Answer>(apiParams);
    if (!Success) throw new Error('The tickets were refused');
    const { IORPTicket: tickets } = Tickets;
    yield* put(getIorpTicketsSuccessAction(tickets));
    yield* put(setInsuranceDetailTicketsAction(tickets, apiParams.params.NumeroPolizza));
  } catch {
    yield* put(getIorpTicketsErrorAction());
  }
}
