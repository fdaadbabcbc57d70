import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { CalendarPicker } from '@/ui/pickers/CalendarPicker';
import { useCurrentDay } from '@/ui/pickers/useCurrentDay';
import { saveBookingFormStringInputAction } from '../actions';
import type { BookingFlow } from '../models/bookingFlow';
import { getFlowTexts } from '../models/flowTexts';
import { useBookingMinDate } from './useBookingMinDate';

interface Props {
  flow: BookingFlow;
  dueDate?: string;
}

/** Day of an appointment that is booked already. */
export const DueDateField = ({ flow, dueDate }: Props) => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const minDate = useBookingMinDate();

  return (
    <CalendarPicker
      // A new key each day, because the picker would go on showing a day that has passed.
      key={minDate}
      currentDay={useCurrentDay(dueDate)}
      dateTitle={t(getFlowTexts(flow).dueDate)}
      minDate={minDate}
      onSelected={(_, value) => dispatch(saveBookingFormStringInputAction({ key: 'dueDate', value }))}
    />
  );
};
