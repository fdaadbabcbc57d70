import type { TextKey } from '@/core/texts/textKey';
import { type BookingFlowType, isStay } from './bookingFlow';

const stay = {
  title: 'booking.booking_details_title_recovery',
  confirmTitle: 'booking.booking_initial_check_recovery_title',
  confirmText: 'booking.booking_initial_check_recovery_description',
  examTitle: 'booking.booking_exam_type_info_input_title',
  examName: 'booking.booking_exam_type_info_input_exam_name_placeholder',
  dueDate: 'booking.booking_details_due_date_input',
  dueDateInSummary: 'booking.booking_summary_booking_date_recovery',
} as const satisfies Record<string, TextKey>;

const visit: Record<keyof typeof stay, TextKey> = {
  title: 'booking.booking_details_title_extraRecovery',
  confirmTitle: 'booking.booking_initial_check_extrarecovery_title',
  confirmText: 'booking.booking_initial_check_extrarecovery_description',
  examTitle: 'booking.booking_extra_exam_type_info_input_title',
  examName: 'booking.booking_extra_exam_type_info_input_exam_name_placeholder',
  dueDate: 'booking.booking_details_date_preference_input',
  dueDateInSummary: 'booking.booking_summary_booking_date_extra',
};

/** Hospital stays and visits have the same pages with different texts. */
export const getFlowTexts = (flow: { type: BookingFlowType }) => (isStay(flow) ? stay : visit);
