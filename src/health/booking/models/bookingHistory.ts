import type { TextKey } from '@/core/texts/textKey';

export const BookingHistoryStatuses = {
  unknown: 'booking.booking_history_request_status_unknown',
  sent: 'booking.booking_history_request_status_sent',
  authorized: 'booking.booking_history_request_status_authorized',
  denied: 'booking.booking_history_request_status_denied',
  pending: 'booking.booking_history_request_status_pending',
} as const satisfies Record<string, TextKey>;

export interface BookingDocument {
  /** Of its button. */
  name: string;
  type: string;
  /** In base64: a picture or a PDF. */
  content: string;
}

/** A booking that was asked for on the policy, and what came of it. */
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
  /** Its documents are on their way. */
  loading: boolean;
}
