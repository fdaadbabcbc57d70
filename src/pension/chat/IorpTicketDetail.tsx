import type { RouteProps } from '@/core/navigation/routeParams';
import { useLoadingModal } from '@/ui/modals/useLoadingModal';
import { getIorpTicketDetailLoadingAction } from '../actions';
import { useBegun } from '../useBegun';
import { IorpTicketChat } from './IorpTicketChat';
import { TicketSummary } from './TicketSummary';

type Params = RouteProps<'IorpTicketDetail'>['route']['params'];

const Ticket = ({ id, iorpTicket, policy }: Params & { id: string }) => {
  const begun = useBegun('ticketDetail', getIorpTicketDetailLoadingAction(id, iorpTicket, policy));
  const detail = begun?.data;
  useLoadingModal(begun?.loading === true && !detail);

  return (
    <IorpTicketChat
      header={<TicketSummary description={detail?.description} ticket={iorpTicket} />}
      mayAnswer={iorpTicket.currentState === 'pending' && detail?.note.at(-1)?.type === 'other'}
      notes={detail?.note}
    />
  );
};

/** What has been asked of a fund, and what it and its customer have written since. */
export const IorpTicketDetail = ({ route: { key, params } }: RouteProps<'IorpTicketDetail'>) => {
  const id = `${key}/${params.iorpTicket.id}`;
  return <Ticket {...params} id={id} key={id} />;
};
