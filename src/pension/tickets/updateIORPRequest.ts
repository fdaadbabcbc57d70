import { put, select } from 'typed-redux-saga';
import { getSysDataFormatted } from '@/core/formatters/dates';
import { sendFormWithFiles } from '@/requests/sending/sendFormWithFiles';
import { failure } from '@/ui/modals/withLoadingModal';
import {
  getIorpTicketDetailLoadingAction,
  getIorpTicketDetailSuccessAction,
  getIorpTicketsLoadingAction,
  type startIORPUpdateRequestLoadingAction,
} from '../actions';
import { readNote } from '../models/ticketDetail';
import { getTicketDetail } from '../selectors';
import { postDocumentsAndNote } from './postDocumentsAndNote';

/** Sends a reply to the fund. The chat shows it at once, even if the reloads after it fail. */
export function* updateIORPRequest({
  payload: note,
}: ReturnType<typeof startIORPUpdateRequestLoadingAction>) {
  const { screen, ticket, policy, data } = yield* select(getTicketDetail);
  if (!screen || !ticket || !policy || !data) return failure()();

  yield* sendFormWithFiles<void>({
    send: (SessionID) =>
      postDocumentsAndNote({ IdTicket: ticket.id, Stato: data.state, SessionID, Nota: note }),
    isAccepted: () => true,
    *onSuccess() {
      yield* put(getIorpTicketsLoadingAction(policy.insuranceNumber));
      if ((yield* select(getTicketDetail)).screen !== screen) return;
      const own = readNote({ Data: getSysDataFormatted(), Testo: note, TipoNota: 'Cliente' });
      yield* put(getIorpTicketDetailSuccessAction(screen, { ...data, note: [...data.note, own] }));
      yield* put(getIorpTicketDetailLoadingAction(screen, ticket, policy));
    },
    showSuccess: () => {},
  });
}
