import { summaryRow } from '@/ui/flow/summaryRow';
import type { DatePreference, HealthFacilityInfo } from './bookingForm';

export const getDatePreferenceRows = ({ fullDate, fullTime }: DatePreference = {}) => [
  summaryRow('common.date', fullDate),
  summaryRow('common.timeSlot', fullTime),
];

export const getHealthFacilityRows = ({ name, address }: HealthFacilityInfo = {}) => [
  summaryRow('booking.booking_health_facility_input_selection_summary_title', name),
  summaryRow('insurances.address', address),
];
