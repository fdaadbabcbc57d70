import { clock } from '@/core/clock';
import { dayjs } from '@/core/dayjs';
import { useClock } from '@/core/useClock';
import { CALENDAR_DEFAULT_DATE_FORMAT } from '@/ui/pickers/calendar';

/** First day that can be chosen. */
export const useBookingMinDate = () =>
  useClock(() => dayjs(clock.now()).add(3, 'day').format(CALENDAR_DEFAULT_DATE_FORMAT));
