import type { TextKey } from '@/core/texts/textKey';

export const BookingHistoryStatuses = {
  unknown: 'booking.booking_history_request_status_unknown',
  sent: 'booking.booking_history_request_status_sent',
  authorized: 'booking.booking_history_request_status_authorized',
  denied: 'booking.booking_history_request_status_denied',
  pending: 'booking.booking_history_request_status_pending',
} as const satisfies Record<string, TextKey>;

export interface BookingDocument {
  /** Title of the document's button. */
  name: string;
  type: string;
  /** Picture or PDF, encoded in base64. */
  content: string;
}

/** An earlier booking request of the policy, with its status. */
export interface BookingHistory {
  id: string;
  status: (typeof BookingHistoryStatuses)[keyof typeof BookingHistoryStatuses];
  booked: boolean;
  /** "DD/MM/YYYY" */
  bookingDate?: string;
  examName?: string;
  healthFacilityName?: string;
  insured?: string;
  requestedBookingDate?: string;
  requestedBookingProposedDates: string[];
  sinisterNumber?: string;
  documents: BookingDocument[];
  /** True while its documents are loading. */
  loading: boolean;
}
