import type { UploadSession } from '@/requests/uploads/useUploadSession';
import type { BookingFlow, BookingPages } from '../models/bookingFlow';
import type { BookingForm } from '../models/bookingForm';

/** What every page of a booking gets. It reads the answers from here only, so that it rests while another page is shown. */
export interface BookingPageProps {
  flow: BookingFlow;
  form: BookingForm;
  upload: UploadSession;
  /** What can be booked, for visits and exams. */
  exams: { names: string[]; isLoading: boolean };
  /** Another answer than before empties the pages that follow, files and typed texts included. */
  answerAlreadyBooked: (isAlreadyBooked: boolean) => void;
  goToNextPage: (page: BookingPages) => void;
  /** On the first page it asks whether to leave. */
  goToPrevPage: () => void;
}
