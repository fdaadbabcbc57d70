import { localeManager } from '@/core/texts/localeManager';
import type { TextKey } from '@/core/texts/textKey';
import { summaryRow, type SummaryRow } from '@/ui/flow/summaryRow';
import { type BookingFlowType, BookingPages } from './bookingFlow';
import { type BookingForm, BookingFormHealthFacilitySearchTypes } from './bookingForm';
import { bookingOnsetOfPathologyCardsData } from './choices';
import { getDatePreferencesToRender, hasBookingDate } from './datePreferences';
import { getFlowTexts } from './flowTexts';
import { getHealthFacilityRows } from './summaryCards';

interface Flow {
  type: BookingFlowType;
}

const getTitles = (flow: Flow): Partial<Record<BookingPages, TextKey>> => ({
  [BookingPages.insuredPicker]: 'booking.booking_insured_picker_title',
  [BookingPages.examTypeInfoInput]: getFlowTexts(flow).examTitle,
  [BookingPages.healthFacilityInputSelection]: 'booking.booking_health_facility_input_selection_title',
  [BookingPages.bookingDetailsDataInput]: 'booking.booking_booking_details_data_input_title',
});

const readInsured = ({ selectedInsured, phoneNumber }: BookingForm) => [
  summaryRow('booking.booking_insured_picker_title', selectedInsured),
  summaryRow('booking.booking_insured_picker_phone_number_label', phoneNumber),
];

const readExam = ({ examTypeInfo: exam, isAlreadyBooked }: BookingForm, flow: Flow) => [
  summaryRow(getFlowTexts(flow).examName, exam?.name),
  ...(isAlreadyBooked
    ? [
        summaryRow(
          'booking.booking_exam_type_info_input_exam_doctor_fullName_placeholder',
          exam?.doctorFullName,
        ),
      ]
    : []),
  summaryRow('booking.booking_exam_type_info_input_exam_notes_label', exam?.notes || '-'),
];

const readFacility = ({ healthFacilitySearchType, healthFacilityInfo }: BookingForm) =>
  healthFacilitySearchType === BookingFormHealthFacilitySearchTypes.manual
    ? getHealthFacilityRows(healthFacilityInfo)
    : [summaryRow('booking.booking_summary_health_facility_near_address', healthFacilityInfo?.address)];

const readDates = (form: BookingForm, flow: Flow): SummaryRow[] =>
  form.isAlreadyBooked || !hasBookingDate(form)
    ? [summaryRow(getFlowTexts(flow).dueDateInSummary, form.dueDate ?? '-')]
    : getDatePreferencesToRender(form.datePreferences).map(([key, { fullDate, fullTime }]) => ({
        title: `${key}° ${localeManager('booking.booking_summary_timeslot_preference')}`,
        description: `${fullDate}\n${fullTime}`,
      }));

const readers: Partial<Record<BookingPages, (data: BookingForm, flow: Flow) => SummaryRow[]>> = {
  [BookingPages.insuredPicker]: readInsured,
  [BookingPages.examTypeInfoInput]: readExam,
  [BookingPages.healthFacilityInputSelection]: readFacility,
  [BookingPages.bookingDetailsDataInput]: readDates,
};

export const getBookingPageTitle = (page: BookingPages, flow: Flow) => {
  const title = getTitles(flow)[page];
  if (!title) throw new Error('SummaryType is not supported');
  return localeManager(title);
};

export const getBookingPageSummaryData = (page: BookingPages, flow: Flow, data: BookingForm) => {
  const read = readers[page];
  if (!read) throw new Error('summaryType is not supported');
  return read(data, flow);
};

/** Props for a page with a single answer. Without an answer `cardTitle` is undefined. */
export const getDataCellPropsByPage = (
  page: BookingPages,
  { isAlreadyBooked, onsetOfPathology }: BookingForm,
) => {
  if (page === BookingPages.checkAlreadyBooked) {
    return {
      title: localeManager('booking.booking_check_already_booked_title'),
      cardTitle: localeManager(isAlreadyBooked ? 'common.yes' : 'common.no'),
    };
  }
  if (page !== BookingPages.onsetOfPathologyPicker) throw new Error('Unknown page');
  const onset = bookingOnsetOfPathologyCardsData.find(({ id }) => id === onsetOfPathology);
  return {
    title: localeManager('booking.booking_onset_of_pathology_picker_title'),
    cardTitle: onset && localeManager(onset.title),
  };
};
