import type { TextKey } from '@/core/texts/textKey';
import {
  BookingFormHealthFacilitySearchTypes as searchTypes,
  BookingFormOnsetOfPathologyTypes as onsets,
  type HealthFacilitySearchType,
  type OnsetOfPathology,
} from './bookingForm';

interface Choice<Id extends string> {
  id: Id;
  title: TextKey;
  description?: TextKey;
}

export const bookingBooleanInputCardsData: Choice<'no' | 'yes'>[] = [
  { id: 'no', title: 'common.no' },
  { id: 'yes', title: 'common.yes' },
];

export const bookingOnsetOfPathologyCardsData: Choice<OnsetOfPathology>[] = [
  { id: onsets.in_a_week, title: 'booking.booking_onset_of_pathology_in_a_week' },
  { id: onsets.in_a_month, title: 'booking.booking_onset_of_pathology_in_a_month' },
  { id: onsets.in_three_months, title: 'booking.booking_onset_of_pathology_in_three_months' },
  { id: onsets.in_six_months, title: 'booking.booking_onset_of_pathology_in_six_months' },
  { id: onsets.in_a_year, title: 'booking.booking_onset_of_pathology_in_a_year' },
  { id: onsets.over_a_year, title: 'booking.booking_onset_of_pathology_over_a_year' },
];

export const bookingHealthFacilityInputSelectionCardsData: Choice<HealthFacilitySearchType>[] = [
  {
    id: searchTypes.manual,
    title: 'booking.booking_health_facility_input_selection_first_card_title',
    description: 'booking.booking_health_facility_input_selection_first_card_description',
  },
  {
    id: searchTypes.automatic,
    title: 'booking.booking_health_facility_input_selection_second_card_title',
    description: 'booking.booking_health_facility_input_selection_second_card_description',
  },
];
