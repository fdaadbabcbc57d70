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
  const begun = useScreenScopedState(
    'ticketDetail',
    getIorpTicketDetailLoadingAction(id, iorpTicket, policy),
  );
  const detail = begun?.data;
  const tickets = useAppSelector((state) => getIorpTickets(state, policy.insuranceNumber).data);
  /** Once he has answered, its state comes anew with the list. */
  const latest = tickets?.find((ticket) => ticket.id === iorpTicket.id) ?? iorpTicket;
  useLoadingModal(begun?.loading === true && !detail);

  return (
    <IorpTicketChat
      header={<TicketSummary description={detail?.description} ticket={latest} />}
      canReply={iorpTicket.currentState === 'pending' && detail?.note.at(-1)?.type === 'other'}
      notes={detail?.note}
    />
  );
};

/** What has been asked of a fund, and what it and its customer have written since. */
export const IorpTicketDetail = ({ route: { key, params } }: RouteProps<'IorpTicketDetail'>) => {
  const id = `${key}/${params.iorpTicket.id}`;
  return <Ticket {...params} id={id} key={id} />;
};
