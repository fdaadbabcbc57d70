import { View } from 'react-native';
import { BookingHistoryCard } from '@/health/booking/history/BookingHistoryCard';
import { readBookingHistory } from '@/health/booking/history/readBookingHistory';
import { EqualHeights } from '@/ui/layout/EqualHeight';
import { render } from './render';
import { frameOf, listViews } from './renderer';

const half = { flex: 1 };

const renderRow = (...exams: string[]) =>
  render(
    <EqualHeights>
      <View style={{ flexDirection: 'row' }}>
        {exams.map((Prestazione, index) => (
          <View key={index} style={half}>
            <BookingHistoryCard
              item={readBookingHistory({ Id_richiesta: Prestazione, Prestazione })}
              onDownloadDocumentPress={() => {}}
            />
          </View>
        ))}
      </View>
    </EqualHeights>,
  );

const getHeadHeights = () =>
  listViews()
    .filter(({ props }) => props.experimental_backgroundImage)
    .map((head) => frameOf(head).height);

test('the blue heads of bookings side by side are equally high, whatever their texts', async () => {
  await renderRow('Ecografia');
  const [height] = getHeadHeights();
  await renderRow('Ecografia', 'Risonanza magnetica del ginocchio');
  const [left, right] = getHeadHeights();
  expect(left).toBe(right);
  expect(left).toBeGreaterThan(height);
  await renderRow('Ecografia');
  expect(getHeadHeights()).toEqual([height]);
});
