/*
 * Turns a description of one flow page into the title and rows to display. The `type` field
 * selects the case, and the building of rows is left to the functions of each feature, except for
 * the generic kind, which arrives ready made.
 */
import type { ClaimDraft } from '@/claims/open/models/claimDraft';
import type { OpenAccidentsPages } from '@/claims/open/models/pages';
import { getOpenAccidentPageSummaryData, getOpenAccidentPageTitle } from '@/claims/open/models/recap';
import { localeManager } from '@/core/texts/localeManager';
import type { BookingFlowType, BookingPages } from '@/health/booking/models/bookingFlow';
import {
  type BookedData,
  getBookingPageSummaryData,
  getBookingPageTitle,
} from '@/health/booking/models/bookingRecap';
import { getHomeBookingPageSummaryData } from '@/health/booking/models/homeRecap';
import {
  getOpenRequestPageSummaryData,
  getOpenRequestPageTitle,
  type OpenRequestData,
  type OpenRequestPages,
} from '@/pension/models/openRequest';
import type { SummaryRow } from './summaryRow';

/**
 * Input of `readSummary`, not to be confused with the `Summary` in summaryRow.ts, which is a
 * finished title with rows. Each variant carries just the data its own case passes on.
 */
export type Summary =
  | { type: 'openAccident'; page: OpenAccidentsPages; openAccident: ClaimDraft }
  | {
      type: 'booking';
      page: BookingPages;
      bookingFlow: { type: BookingFlowType };
      bookingFormModel: BookedData;
    }
  | { type: 'homeBooking'; bookingHomeFormModel: { phoneNumber?: string } }
  | { type: 'openRequest'; page: OpenRequestPages; openRequestFormModel: OpenRequestData }
  | { type: 'generic'; title: string; data: SummaryRow[] };

/** The title and the rows that recap one page of a flow. */
export const readSummary = (summary: Summary): { title: string; rows: SummaryRow[] } => {
  switch (summary.type) {
    // The braces give each case its own scope; three cases declare a `page` constant, which would
    // clash without them.
    case 'openAccident': {
      const { page, openAccident } = summary;
      return {
        title: getOpenAccidentPageTitle(page),
        rows: getOpenAccidentPageSummaryData(page, openAccident),
      };
    }
    case 'booking': {
      const { page, bookingFlow, bookingFormModel } = summary;
      return {
        title: getBookingPageTitle(page, bookingFlow),
        rows: getBookingPageSummaryData(page, bookingFlow, bookingFormModel),
      };
    }
    // Carries no page, so its title is a fixed text instead of one looked up by page.
    case 'homeBooking':
      return {
        title: localeManager('booking.booking_booking_details_data_input_title'),
        rows: getHomeBookingPageSummaryData(summary.bookingHomeFormModel),
      };
    case 'openRequest': {
      const { page, openRequestFormModel } = summary;
      return {
        title: getOpenRequestPageTitle(page),
        rows: getOpenRequestPageSummaryData(page, openRequestFormModel),
      };
    }
    // Hands on the caller's array itself, not a copy.
    case 'generic':
      return { title: summary.title, rows: summary.data };
    // The cases cover the whole union, so only a value that bypasses the types gets here. Because
    // this branch throws, the compiler won't point out a new variant that has no case; it would
    // fail at run time.
    default:
      throw new Error('SummaryType is not supported');
  }
};
