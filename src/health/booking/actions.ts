import { ApiPaths } from '@/core/backend/apiPaths';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import type { HealthFacilitiesFilter } from '@/services/map/models/filters';
import * as types from './actionTypes';
import type { BookingFlow } from './models/bookingFlow';
import type {
  BookingForm,
  DatePreference,
  DatePreferenceKey,
  ExamTypeInfo,
  HealthFacilityInfo,
} from './models/bookingForm';
import type { BookingHistory } from './models/bookingHistory';
import type { HomeForm } from '../home/homeForm';
import type { BookingState } from './state';

/** Key and value of one answer. Without a value the answer is removed. */
type Input<Form, Key extends keyof Form = keyof Form> = { [K in Key]-?: { key: K; value?: Form[K] } }[Key];

/** Starts a booking with an empty form. */
export const setBookingFlowAction = (flow: BookingFlow) =>
  ({ type: types.SET_BOOKING_FLOW, payload: flow }) as const;

export const saveBookingFormStringInputAction = (
  input: Input<BookingForm, 'selectedInsured' | 'phoneNumber' | 'dueDate'>,
) => ({ type: types.SAVE_BOOKING_FORM_STRING_INPUT, payload: input }) as const;
export const saveBookingFormBooleanInputAction = (
  input: Input<BookingForm, 'isAlreadyBooked' | 'isExtraRecovery'>,
) => ({ type: types.SAVE_BOOKING_FORM_BOOLEAN_INPUT, payload: input }) as const;
export const saveBookingFormTypeInputAction = (
  input: Input<BookingForm, 'onsetOfPathology' | 'healthFacilitySearchType'>,
) => ({ type: types.SAVE_BOOKING_FORM_TYPE_INPUT, payload: input }) as const;
export const saveBookingFormExamTypeInfoInputAction = (input: Input<ExamTypeInfo>) =>
  ({ type: types.SAVE_BOOKING_FORM_EXAM_TYPE_INFO_INPUT, payload: input }) as const;
export const saveBookingFormHealthFacilityInputAction = (facility?: HealthFacilityInfo) =>
  ({ type: types.SAVE_BOOKING_FORM_HEALTH_FACILITY_INPUT, payload: facility }) as const;
/** Dispatch it before the search with this filter, whose result then belongs to the booking. */
export const saveBookingFormFacilityFilterAction = (filter?: HealthFacilitiesFilter) =>
  ({ type: types.SAVE_BOOKING_FORM_FACILITY_FILTER, payload: filter }) as const;
export const saveBookingFormDatePreferenceInputByKeyAction = (input: {
  key: DatePreferenceKey;
  value: DatePreference;
}) => ({ type: types.SAVE_BOOKING_FORM_DATE_PREFERENCE_INPUT_BY_KEY, payload: input }) as const;

/** Resets the answers of all pages after "Hai già una prenotazione?". */
export const resetBookingFormDataAfterAlreadyBookedInputAction = () =>
  ({ type: types.RESET_BOOKING_FORM_DATA_AFTER_ALREADY_BOOKED_INPUT }) as const;
export const resetBookingFormDataAction = () => ({ type: types.RESET_BOOKING_FORM_DATA }) as const;

export const postBookingFormLoadingAction = () => ({ type: types.POST_BOOKING_FORM_LOADING }) as const;

export const getBookingAvailableExamsLoadingAction = () =>
  ({
    type: types.GET_BOOKING_AVAILABLE_EXAMS_LOADING,
    apiParams: { apiPath: ApiPaths.getAvailableExams, method: 'post' },
  }) as const;
export const getBookingAvailableExamsSuccessAction = (names: string[]) =>
  ({ type: types.GET_BOOKING_AVAILABLE_EXAMS_SUCCESS, payload: names }) as const;

/** Loads the policy's earlier requests, then the documents of each. */
export const getBookingHistoryInfoLoadingAction = (policy: InsuranceDetailModel) =>
  ({ type: types.GET_BOOKING_HISTORY_INFO_LOADING, payload: policy }) as const;
export const getBookingHistoryInfoSuccessAction = (histories: BookingHistory[]) =>
  ({ type: types.GET_BOOKING_HISTORY_INFO_SUCCESS, payload: histories }) as const;
/** Also dispatched without documents when they fail to load. */
export const getBookingHistoryInfoDocumentsSuccessAction = (
  id: string,
  documents: BookingHistory['documents'],
) => ({ type: types.GET_BOOKING_HISTORY_INFO_DOCUMENTS_SUCCESS, payload: { id, documents } }) as const;

export const saveBookingHomeFormInputByKeyAction = (input: Input<HomeForm>) =>
  ({ type: types.SAVE_BOOKING_HOME_FORM_INPUT_BY_KEY, payload: input }) as const;
export const resetBookingHomeFormAction = () => ({ type: types.RESET_BOOKING_HOME_FORM }) as const;
/** Sends the request for home assistance for this policy. */
export const postBookingHomeFormLoadingAction = (insuranceKey: string) =>
  ({ type: types.POST_BOOKING_HOME_FORM_LOADING, payload: insuranceKey }) as const;
export const resetBookingInsurancesFirstTimeAction = () =>
  ({ type: types.RESET_BOOKING_INSURANCES_FIRST_TIME }) as const;

export const resetBookingKeyAction = (key: keyof BookingState) =>
  ({ type: types.RESET_BOOKING_KEY, payload: key }) as const;
