import type { BookingFlow } from './models/bookingFlow';
import { type BookingForm, noDatePreferences } from './models/bookingForm';
import type { BookingHistory } from './models/bookingHistory';
import type { HomeForm } from '../home/homeForm';

export interface BookingState {
  /** True while the available exams are loading. */
  loading: boolean;
  /** Flow of the booking started last. */
  flow?: BookingFlow;
  form: BookingForm;
  homeForm: HomeForm;
  histories: BookingHistory[];
  availableExams: string[];
  /** Whether the customer still has to read the explanation of home assistance. */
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
