import type { BookingFlow } from './models/bookingFlow';
import { type BookingForm, noDatePreferences } from './models/bookingForm';
import type { BookingHistory } from './models/bookingHistory';
import type { HomeForm } from '../home/homeForm';

export interface BookingState {
  /** The exams that can be booked are on their way. */
  loading: boolean;
  /** Of the booking begun last. */
  flow?: BookingFlow;
  form: BookingForm;
  homeForm: HomeForm;
  histories: BookingHistory[];
  availableExams: string[];
  /** The customer hasn't read yet how help at home works. */
  isFirstTime: boolean;
}

export const bookingInitialState: BookingState = {
  loading: false,
  form: { datePreferences: noDatePreferences },
  homeForm: {},
  histories: [],
  availableExams: [],
  isFirstTime: true,
};
