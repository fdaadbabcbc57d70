import { showAmount, type Amount } from '@/core/formatters/readAmounts';
import type { AccidentEvent, AssignmentRecord } from './accidentDetail';
import { getAssignmentEvents } from './assignments';
import { APERTO, CHIUSO, EMISSIONE_MANDATO, SENZA_SEGUITO } from './statuses';

interface Claim {
  startDate?: string;
  endDate?: string;
  amount?: Amount | null;
  assignments: AssignmentRecord[];
}

const createDatedEvent = (title: string, event: string, day?: string) => ({
  title,
  description: day ? `${event} in data ${day}` : event,
});

const closings: Record<string, string | undefined> = {
  [CHIUSO]: 'Sinistro chiuso',
  [SENZA_SEGUITO]: 'Sinistro chiuso senza seguito',
};

const payment = 'È stato predisposto un pagamento';

const createPaymentEvent = (amount: Amount) => ({
  title: 'Emissione mandato',
  description: amount === '' ? payment : `${payment} per un importo di ${showAmount(amount)}`,
});

/** Timeline of a claim, the latest event first. */
export const getEvents = (history: string[], claim: Claim): AccidentEvent[] => [
  ...history.flatMap((status) => {
    const closing = closings[status];
    return closing ? [createDatedEvent(closing, closing, claim.endDate)] : [];
  }),
  ...history
    .filter((status) => status === EMISSIONE_MANDATO)
    .map(() => createPaymentEvent(claim.amount ?? '')),
  ...getAssignmentEvents(claim.assignments),
  ...(history.includes(APERTO)
    ? [createDatedEvent('Apertura sinistro', 'Sinistro aperto', claim.startDate)]
    : []),
];
