import { createReducer, type ActionsOf } from '@/core/createReducer';
import type { getHealthFacilitiesSuccess } from '@/services/map/actions';
import type * as actions from './actions';
import type { BookingForm } from './models/bookingForm';
import { bookingInitialState, type BookingState } from './state';

const { form: noForm, homeForm: noHomeForm } = bookingInitialState;

const setFormField = (
  { key, value }: { key: keyof BookingForm; value?: unknown },
  { form }: BookingState,
) => ({
  form: { ...form, [key]: value },
});

type Known = ActionsOf<typeof actions> | ReturnType<typeof getHealthFacilitiesSuccess>;

export const bookingReducer = createReducer<BookingState, Known>(bookingInitialState, {
  SET_BOOKING_FLOW: (flow) => ({ flow, form: noForm }),
  SAVE_BOOKING_FORM_STRING_INPUT: setFormField,
  SAVE_BOOKING_FORM_BOOLEAN_INPUT: setFormField,
  SAVE_BOOKING_FORM_TYPE_INPUT: setFormField,
  SAVE_BOOKING_FORM_EXAM_TYPE_INFO_INPUT: ({ key, value }, { form }) => ({
    form: { ...form, examTypeInfo: { ...form.examTypeInfo, [key]: value } },
  }),
  // Removing the facility also clears the map that it was chosen on.
  SAVE_BOOKING_FORM_HEALTH_FACILITY_INPUT: (healthFacilityInfo, { form }) => ({
    form: {
      ...form,
      healthFacilityInfo,
      ...(!healthFacilityInfo && { facilityFilter: undefined, facilities: undefined }),
    },
  }),
  SAVE_BOOKING_FORM_FACILITY_FILTER: (facilityFilter, { form }) => ({ form: { ...form, facilityFilter } }),
  // Ignores the searches of the services map and of earlier bookings.
  GET_HEALTH_FACILITIES_SUCCESS: (facilities, state) =>
    facilities.queryKey === state.form.facilityFilter ? { form: { ...state.form, facilities } } : state,
  SAVE_BOOKING_FORM_DATE_PREFERENCE_INPUT_BY_KEY: ({ key, value }, { form }) => ({
    form: { ...form, datePreferences: { ...form.datePreferences, [key]: value } },
  }),
  RESET_BOOKING_FORM_DATA_AFTER_ALREADY_BOOKED_INPUT: (_, { form }) => {
    const { isExtraRecovery, selectedInsured, isAlreadyBooked, phoneNumber } = form;
    return { form: { ...noForm, isExtraRecovery, selectedInsured, isAlreadyBooked, phoneNumber } };
  },
  RESET_BOOKING_FORM_DATA: () => ({ loading: false, form: noForm }),

  GET_BOOKING_AVAILABLE_EXAMS_LOADING: () => ({ loading: true }),
  GET_BOOKING_AVAILABLE_EXAMS_SUCCESS: (availableExams) => ({ loading: false, availableExams }),

  GET_BOOKING_HISTORY_INFO_SUCCESS: (histories) => ({ histories }),
  GET_BOOKING_HISTORY_INFO_DOCUMENTS_SUCCESS: ({ id, documents }, { histories }) => ({
    histories: histories.map((item) => (item.id === id ? { ...item, documents, loading: false } : item)),
  }),

  SAVE_BOOKING_HOME_FORM_INPUT_BY_KEY: ({ key, value }, { homeForm }) => ({
    homeForm: { ...homeForm, [key]: value },
  }),
  RESET_BOOKING_HOME_FORM: () => ({ homeForm: noHomeForm }),
  RESET_BOOKING_INSURANCES_FIRST_TIME: () => ({ isFirstTime: false }),

  RESET_BOOKING_KEY: (key) => ({ [key]: bookingInitialState[key] }),
});
