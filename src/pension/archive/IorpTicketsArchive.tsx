import { useState } from 'react';
import { View } from 'react-native';
import { navigateTo } from '@/core/navigation/navigator';
import type { RouteProps } from '@/core/navigation/routeParams';
import { Screens } from '@/core/navigation/screens';
import { useLocalization } from '@/core/texts/useLocalization';
import { EmptyText } from '@/ui/blocks/EmptyText';
import { StatusCard } from '@/ui/blocks/StatusCard';
import { CardList } from '@/ui/layout/CardList';
import { CardLoader } from '@/ui/loading/CardLoader';
import { ErrorComponent } from '@/ui/loading/ErrorComponent';
import { CustomPicker } from '@/ui/pickers/CustomPicker';
import { useFilterStyles } from '@/ui/pickers/useFilterStyles';
import { type IorpTicketModel, ticketStates } from '../models/ticket';
import { TicketFacts } from '../tickets/TicketFacts';
import { ALL, getSections, stateFilter, typologyFilters } from './archiveFilters';
import { useTicketsLoad } from './useTicketsLoad';

const everything = { state: ALL, typology: ALL };

/** Tickets of a policy, grouped by state. */
export const IorpTicketsArchive = ({ route: { params } }: RouteProps<'IorpTicketsArchive'>) => {
  const { type, ...policy } = params;
  const { t } = useLocalization();
  const styles = useFilterStyles();
  const { tickets, hasFailed, load } = useTicketsLoad(policy.insuranceNumber);
  const [narrowed, setNarrowed] = useState({ ...everything, tickets });

  if (hasFailed) return <ErrorComponent onPress={load} />;
  if (!tickets) return <CardLoader />;

  // Another list of tickets resets the filters.
  const filters = narrowed.tickets === tickets ? narrowed : { ...everything, tickets };

  const renderFilter = (id: keyof typeof everything, { title, options }: typeof stateFilter) => (
    <CustomPicker
      data={options.map(({ label, value }) => ({ label: t(label), value }))}
      id={id}
      numberOfLines={2}
      onChange={(_, value) => setNarrowed({ ...filters, [id]: value })}
      style={styles.field}
      title={t(title)}
      value={filters[id]}
    />
  );

  const open = (iorpTicket: IorpTicketModel) => {
    setNarrowed({ ...everything, tickets });
    navigateTo(Screens.iorpTicketDetail, { iorpTicket, policy });
  };

  return (
    <CardList
      emptySection={<EmptyText text={t('requests.noRequestLoaded')} />}
      header={
        <View style={styles.row}>
          {renderFilter('state', stateFilter)}
          {renderFilter('typology', typologyFilters[type])}
        </View>
      }
      renderCard={(ticket) => {
        const { title, gradient } = ticketStates[ticket.currentState];
        return (
          <StatusCard gradient={gradient} onPress={() => open(ticket)} status={t(title)}>
            <TicketFacts numberOfLines={2} ticket={ticket} />
          </StatusCard>
        );
      }}
      sections={getSections(tickets, filters.state, filters.typology)}
      title={t('requests.consultRequestsCard')}
    />
  );
};
