import type { ComponentType } from 'react';
import { HealthFacilityInputSelectionPage } from '../facility/HealthFacilityInputSelectionPage';
import type { BookingPages } from '../models/bookingFlow';
import type { BookingPageProps } from './bookingPageProps';

/** What each page of a booking asks. */
export const pages: Partial<Record<BookingPages, ComponentType<BookingPageProps>>> = {
  healthFacilityInputSelection: HealthFacilityInputSelectionPage,
};
