import type { UploadSession } from '@/requests/uploads/useUploadSession';
import type { BookingFlow, BookingPages } from '../models/bookingFlow';
import type { BookingForm } from '../models/bookingForm';

/**
 * Props of every page of a booking. Pages must read answers from here only, so that hidden ones don't render
 * again.
 */
export interface BookingPageProps {
  flow: BookingFlow;
  form: BookingForm;
  upload: UploadSession;
  /** Visits and exams that can be booked. */
  exams: { names: string[]; isLoading: boolean };
  /** A changed answer resets the pages that follow, with their files and text fields. */
  answerAlreadyBooked: (isAlreadyBooked: boolean) => void;
  goToNextPage: (page: BookingPages) => void;
  /** On the first page it asks whether to leave the booking. */
  goToPrevPage: () => void;
}
