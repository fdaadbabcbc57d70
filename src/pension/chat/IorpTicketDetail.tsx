import type { RouteProps } from '@/core/navigation/routeParams';
import { useAppSelector } from '@/core/state';
import { useLoadingModal } from '@/ui/modals/useLoadingModal';
import { getIorpTicketDetailLoadingAction } from '../actions';
import { getIorpTickets } from '../selectors';
import { useScreenScopedState } from '../useScreenScopedState';
import { IorpTicketChat } from './IorpTicketChat';
import { TicketSummary } from './TicketSummary';

type Params = RouteProps<'IorpTicketDetail'>['route']['params'];

const Ticket = ({ id, iorpTicket, policy }: Params & { id: string }) => {
  const state = useScreenScopedState(
    'ticketDetail',
    getIorpTicketDetailLoadingAction(id, iorpTicket, policy),
  );
  const detail = state?.data;
  const tickets = useAppSelector((state) => getIorpTickets(state, policy.insuranceNumber).data);
  /** After a reply, the reloaded list has the new state. */
  const latest = tickets?.find((ticket) => ticket.id === iorpTicket.id) ?? iorpTicket;
  useLoadingModal(state?.loading === true && !detail);

  return (
    <IorpTicketChat
      header={<TicketSummary description={detail?.description} ticket={latest} />}
      canReply={iorpTicket.currentState === 'pending' && detail?.note.at(-1)?.type === 'other'}
      notes={detail?.note}
    />
  );
};

export const IorpTicketDetail = ({ route: { key, params } }: RouteProps<'IorpTicketDetail'>) => {
  const id = `${key}/${params.iorpTicket.id}`;
  return <Ticket {...params} id={id} key={id} />;
};
