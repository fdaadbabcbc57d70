import { summaryRow } from '@/ui/flow/summaryRow';

export const getDatePreferenceRows = ({
  fullDate,
  fullTime,
}: { fullDate?: string; fullTime?: string } = {}) => [
  summaryRow('common.date', fullDate),
  summaryRow('common.timeSlot', fullTime),
];

export const getHealthFacilityRows = ({ name, address }: { name?: string; address?: string } = {}) => [
  summaryRow('booking.booking_health_facility_input_selection_summary_title', name),
  summaryRow('insurances.address', address),
];
