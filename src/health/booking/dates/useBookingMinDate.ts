import { clock } from '@/core/clock';
import { useClock } from '@/core/useClock';
import { dayjs } from '@/platform/dayjs';
import { CALENDAR_DEFAULT_DATE_FORMAT } from '@/ui/pickers/calendar';

/** First day that can be chosen. */
export const useBookingMinDate = () =>
  useClock(() => dayjs(clock.now()).add(3, 'day').format(CALENDAR_DEFAULT_DATE_FORMAT));
