import dayjs from 'dayjs';
import { clock } from '@/core/clock';
import { localeManager } from '@/core/texts/localeManager';
import type { SummaryRow } from '@/ui/flow/summaryRow';

/** The day of the request and where to call the customer who asks for a craftsman. */
export const getHomeBookingPageSummaryData = ({ phoneNumber }: { phoneNumber?: string }): SummaryRow[] => [
  {
    title: localeManager('homeAssistance.home_booking_professional_Summary_booking_date'),
    description: dayjs(clock.now()).format('DD/MM/YYYY'),
  },
  {
    title: localeManager('homeAssistance.home_booking_professional_phone_number_label'),
    description: phoneNumber,
  },
];
