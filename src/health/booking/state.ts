interface DatePreference {
  fullDate?: string;
  fullTime?: string;
}

export interface BookingState {
  loading: boolean;
  form: { datePreferences: Record<'1' | '2' | '3', DatePreference> };
  homeForm: { professional?: string; activationCausal?: string; phoneNumber?: string };
  histories: unknown[];
  availableExams: string[];
  isFirstTime: boolean;
}

export const bookingInitialState: BookingState = {
  loading: false,
  form: { datePreferences: { '1': {}, '2': {}, '3': {} } },
  homeForm: {},
  histories: [],
  availableExams: [],
  isFirstTime: true,
};
