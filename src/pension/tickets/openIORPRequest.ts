import { put, type SagaGenerator } from 'typed-redux-saga';
import { ensureContractKeys } from '@/access/customer/ensureCustomer';
import { ApiPaths } from '@/core/backend/apiPaths';
import { closeScreens } from '@/core/navigation/navigator';
import { IORPRequestTypologiesCodes } from '@/policies/model/pension/requestTypologies';
import { sendFormWithFiles } from '@/requests/sending/sendFormWithFiles';
import { success } from '@/ui/modals/withLoadingModal';
import {
  getIorpTicketsLoadingAction,
  type NewTicket,
  type startIORPOpenRequestLoadingAction,
} from '../actions';
import { fetchPensionResponse } from '../fetchPensionResponse';
import { postDocumentsAndNote } from './postDocumentsAndNote';
import { buildCreateIORPTicketParams, buildEmployeeTicketParams } from './ticketParams';

/** A new request needs the codes of its form, and an upload session with that form filled in. */
const isComplete = ({ type, typologyCode, requestCode }: NewTicket, session?: string) =>
  type !== IORPRequestTypologiesCodes.newRequest || Boolean(session && typologyCode && requestCode);

function* openTicket(ticket: NewTicket, SessionID?: string): SagaGenerator<void> {
  const user = yield* ensureContractKeys();
  if (!user || !isComplete(ticket, SessionID)) throw new Error('The request lacks something');

  const build = ticket.form ? buildEmployeeTicketParams : buildCreateIORPTicketParams;
  const { IdTicket } = yield* fetchPensionResponse<{ IdTicket: string }>({
    apiPath: ApiPaths.postCreateIorpTicket,
    method: 'post',
    params: build(user, ticket),
  });
  yield* postDocumentsAndNote({ IdTicket, SessionID, Stato: 'InBozza' });
}

/** Opens a ticket. It only counts as sent if its files have arrived, too. */
export function* openIORPRequest({ payload: ticket }: ReturnType<typeof startIORPOpenRequestLoadingAction>) {
  yield* sendFormWithFiles<void>({
    send: (session) => openTicket(ticket, session),
    isAccepted: () => true,
    *onSuccess() {
      closeScreens(...ticket.screens);
      yield* put(getIorpTicketsLoadingAction(ticket.policy.insuranceNumber));
    },
    showSuccess: success(),
  });
}
