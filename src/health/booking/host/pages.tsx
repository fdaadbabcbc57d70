import type { ComponentType } from 'react';
import { HealthFacilityInputSelectionPage } from '../facility/HealthFacilityInputSelectionPage';
import type { BookingPages } from '../models/bookingFlow';
import { BookingDetailsDataInputPage } from '../pages/BookingDetailsDataInputPage';
import { CheckAlreadyBookedPage } from '../pages/CheckAlreadyBookedPage';
import { ExamTypeInfoInputPage } from '../pages/ExamTypeInfoInputPage';
import { FlowConfirmCheckPage } from '../pages/FlowConfirmCheckPage';
import { InsuredPickerPage } from '../pages/InsuredPickerPage';
import { OnsetOfPathologyPickerPage } from '../pages/OnsetOfPathologyPickerPage';
import type { BookingPageProps } from './bookingPageProps';

/** Component of each page. */
export const pages: Record<BookingPages, ComponentType<BookingPageProps>> = {
  flowConfirmCheck: FlowConfirmCheckPage,
  insuredPicker: InsuredPickerPage,
  checkAlreadyBooked: CheckAlreadyBookedPage,
  examTypeInfoInput: ExamTypeInfoInputPage,
  onsetOfPathologyPicker: OnsetOfPathologyPickerPage,
  healthFacilityInputSelection: HealthFacilityInputSelectionPage,
  bookingDetailsDataInput: BookingDetailsDataInputPage,
};
