import { useState } from 'react';
import { View } from 'react-native';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useOnScreenRemoved } from '@/core/navigation/useOnScreenRemoved';
import { useAppDispatch } from '@/core/state';
import type { TextKey } from '@/core/texts/textKey';
import { useLocalization } from '@/core/texts/useLocalization';
import { useToday } from '@/core/useClock';
import { CardList } from '@/ui/layout/CardList';
import { CustomPicker } from '@/ui/pickers/CustomPicker';
import { useFilterStyles } from '@/ui/pickers/useFilterStyles';
import { resetBookingKeyAction } from '../actions';
import type { BookingDocument } from '../models/bookingHistory';
import { useBookingData } from '../useBookingData';
import { BookingHistoryCard } from './BookingHistoryCard';
import { isDone } from './cardInfo';

const bookingHistoryFilters = [
  { label: 'openAccident.all', value: 'all' },
  { label: 'booking.visit_to_do', value: 'toDo' },
  { label: 'booking.visit_done', value: 'done' },
] as const satisfies { label: TextKey; value: string }[];

type Filter = (typeof bookingHistoryFilters)[number]['value'];

const openDocument = ({ name, content }: BookingDocument) =>
  navigateTo(Screens.assetReader, { type: 'base64', uri: content, title: name });

/** Earlier booking requests of a policy. The screen that opens this one loads them. */
export const BookingHistory = () => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const histories = useBookingData('histories');
  const styles = useFilterStyles();
  const today = useToday();
  const [filter, setFilter] = useState<Filter>('all');
  useOnScreenRemoved(() => dispatch(resetBookingKeyAction('histories')));

  const sections = [
    { id: 'toDo', title: t('booking.visit_to_do'), data: histories.filter((item) => !isDone(item, today)) },
    { id: 'done', title: t('booking.visit_done'), data: histories.filter((item) => isDone(item, today)) },
  ];

  return (
    <CardList
      emptySection={<></>}
      header={
        <View style={styles.row}>
          <CustomPicker
            data={bookingHistoryFilters.map(({ label, value }) => ({ label: t(label), value }))}
            id="booking"
            onChange={(_id, value) => setFilter(value)}
            style={styles.field}
            title={t('profile.select_category')}
            value={filter}
          />
        </View>
      }
      renderCard={(item) => <BookingHistoryCard item={item} onDownloadDocumentPress={openDocument} />}
      sections={sections.filter(({ id }) => filter === 'all' || filter === id)}
      title={t('booking.booking_third_card_title')}
    />
  );
};
