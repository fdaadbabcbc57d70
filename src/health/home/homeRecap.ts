import { clock } from '@/core/clock';
import { dayjs } from '@/platform/dayjs';
import { summaryRow } from '@/ui/flow/summaryRow';

/** Rows for the day of the request and the phone number. */
export const getHomeBookingPageSummaryData = ({ phoneNumber }: { phoneNumber?: string }) => [
  summaryRow(
    'homeAssistance.home_booking_professional_Summary_booking_date',
    dayjs(clock.now()).format('DD/MM/YYYY'),
  ),
  summaryRow('homeAssistance.home_booking_professional_phone_number_label', phoneNumber),
];
