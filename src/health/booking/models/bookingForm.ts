import type { HealthFacilitiesFilter } from '@/services/map/models/filters';
import type { SearchResult } from '@/services/map/models/serviceMapItem';

/** Time since the first symptoms. */
export const BookingFormOnsetOfPathologyTypes = {
  in_a_week: 'IN_A_WEEK',
  in_a_month: 'IN_A_MONTH',
  in_three_months: 'IN_THREE_MONTHS',
  in_six_months: 'IN_SIX_MONTHS',
  in_a_year: 'IN_A_YEAR',
  over_a_year: 'OVER_A_YEAR',
} as const;
export type OnsetOfPathology =
  (typeof BookingFormOnsetOfPathologyTypes)[keyof typeof BookingFormOnsetOfPathologyTypes];

/**
 * `manual`: the customer chooses a facility on the map. `automatic`: the company finds one near an address.
 */
export const BookingFormHealthFacilitySearchTypes = { manual: 'MANUAL', automatic: 'AUTOMATIC' } as const;
export type HealthFacilitySearchType =
  (typeof BookingFormHealthFacilitySearchTypes)[keyof typeof BookingFormHealthFacilitySearchTypes];

export interface ExamTypeInfo {
  name?: string;
  doctorFullName?: string;
  notes?: string;
}

/** With the automatic search only the address is set. */
export interface HealthFacilityInfo {
  code?: string;
  name?: string;
  address?: string;
}

export interface DatePreference {
  /** "DD/MM/YYYY" */
  fullDate?: string;
  /** "Mattino (08:00 - 10:00)" */
  fullTime?: string;
}

export type DatePreferenceKey = '1' | '2' | '3';

/** Answers of the customer. */
export interface BookingForm {
  isExtraRecovery?: boolean;
  selectedInsured?: string;
  isAlreadyBooked?: boolean;
  examTypeInfo?: ExamTypeInfo;
  onsetOfPathology?: OnsetOfPathology;
  healthFacilitySearchType?: HealthFacilitySearchType;
  healthFacilityInfo?: HealthFacilityInfo;
  /** Filter of the last search on the map of facilities. */
  facilityFilter?: HealthFacilitiesFilter;
  /** Facilities that were found last. They stay when a later search fails. */
  facilities?: SearchResult;
  /** "DD/MM/YYYY", the day of an existing appointment. */
  dueDate?: string;
  datePreferences: Record<DatePreferenceKey, DatePreference>;
  phoneNumber?: string;
}

export const noDatePreferences: BookingForm['datePreferences'] = { '1': {}, '2': {}, '3': {} };

/** A doctor is required for an existing appointment, unless the visit prepares for a hospital stay. */
export const isExamTypeInfoSet = ({ examTypeInfo, isExtraRecovery, isAlreadyBooked }: BookingForm) =>
  Boolean(examTypeInfo?.name && (isExtraRecovery || isAlreadyBooked !== true || examTypeInfo.doctorFullName));
