import type { TextKey } from '@/core/texts/textKey';
import type { RouteParams } from '@/core/navigation/routeParams';
import { IORPRequestTypologiesCodes as codes } from '@/policies/model/pension/requestTypologies';
import { type IorpTicketModel, sortTicketsByNewest, type TicketState } from '../models/ticket';

export const ALL = 'all';

interface Filter {
  title: TextKey;
  options: { label: TextKey; value: string }[];
}

export const stateFilter: Filter = {
  title: 'iorp.iorp_tickets_archive_choose_state_label',
  options: [
    { label: 'iorp.iorp_tickets_archive_all_statuses_label', value: ALL },
    { label: 'iorp.iorp_tickets_archive_open_status_label', value: 'open' },
    { label: 'iorp.iorp_tickets_archive_close_status_label', value: 'close' },
    { label: 'iorp.iorp_tickets_archive_pending_status_label', value: 'pending' },
  ],
};

const typologyFilter = (...options: Filter['options']): Filter => ({
  title: 'iorp.iorp_tickets_archive_choose_typology_label',
  options: [{ label: 'iorp.iorp_tickets_archive_all_typologies_label', value: ALL }, ...options],
});

/** Employees have other types of requests than pension customers. */
export const typologyFilters: Record<RouteParams['IorpTicketsArchive']['type'], Filter> = {
  iorp: typologyFilter(
    { label: 'iorp.iorp_tickets_archive_new_request_typology_label', value: codes.newRequest },
    { label: 'iorp.iorp_tickets_archive_complaint_typology_label', value: codes.complaint },
    { label: 'iorp.iorp_tickets_archive_information_typology_label', value: codes.info },
  ),
  employeeRequests: typologyFilter(
    { label: 'wft.tickets_archive_adherence_typology_label', value: codes.adherencePaymentMethod },
    { label: 'wft.tickets_archive_recurring_typology_label', value: codes.recurringPremiumVariation },
  ),
};

const sections: { state: TicketState; title: string }[] = [
  { state: 'open', title: 'Richieste aperte' },
  { state: 'pending', title: 'Richieste in attesa del tuo riscontro' },
  { state: 'close', title: 'Richieste chiuse' },
];

/** Empty sections are kept, unless the customer filters by another state. */
export const getSections = (tickets: readonly IorpTicketModel[], wantedState: string, typology: string) => {
  const wanted = sortTicketsByNewest(tickets.filter(({ code }) => typology === ALL || code === typology));
  return sections
    .filter(({ state }) => wantedState === ALL || state === wantedState)
    .map(({ state, title }) => ({
      title,
      data: wanted.filter(({ currentState }) => currentState === state),
    }));
};
