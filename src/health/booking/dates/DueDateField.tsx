import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { CalendarPicker } from '@/ui/pickers/CalendarPicker';
import { useCurrentDay } from '@/ui/pickers/useCurrentDay';
import { saveBookingFormStringInputAction } from '../actions';
import type { BookingFlow } from '../models/bookingFlow';
import { bookingMinDate } from '../models/datePreferences';
import { getFlowTexts } from '../models/flowTexts';

interface Props {
  flow: BookingFlow;
  dueDate?: string;
}

/** Day of an appointment that is booked already. */
export const DueDateField = ({ flow, dueDate }: Props) => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();

  return (
    <CalendarPicker
      currentDay={useCurrentDay(dueDate)}
      dateTitle={t(getFlowTexts(flow).dueDate)}
      minDate={bookingMinDate}
      onSelected={(_, value) => dispatch(saveBookingFormStringInputAction({ key: 'dueDate', value }))}
    />
  );
};
