import { localeManager } from '@/core/texts/localeManager';
import { differenceBetween } from '@/policies/model/rules/days';
import type { BookingHistory } from '../models/bookingHistory';

export interface InfoRow {
  label: string;
  value?: string;
  /** Renders a check mark after the value. */
  hasIcon?: boolean;
}

interface Section {
  firstColumnInfo: InfoRow[];
  secondColumnInfo: InfoRow[];
}

/** Appointments of today count as done; those without a date don't. */
export const isDone = ({ bookingDate }: BookingHistory, today: string) =>
  bookingDate !== undefined && differenceBetween(today, bookingDate) <= 0;

export const getTopSectionInfo = (item: BookingHistory): Section => ({
  firstColumnInfo: [
    {
      label: localeManager('booking.booking_health_facility_input_selection_title'),
      value: item.healthFacilityName,
    },
    { label: localeManager('booking.booking_insured_picker_title'), value: item.insured },
  ],
  secondColumnInfo: [{ label: 'Data prenotazione', value: item.bookingDate }],
});

const getStillToCome = ({ booked, requestedBookingProposedDates: slots }: BookingHistory): InfoRow[] => [
  ...(slots.length ? [{ label: 'Fasce proposte', value: slots.join('\n') }] : []),
  {
    label: 'Prenotazione eseguita',
    value: localeManager(booked ? 'common.yes' : 'common.no'),
    hasIcon: booked,
  },
];

export const getBottomSectionInfoByType = (item: BookingHistory, today: string): Section => ({
  firstColumnInfo: [
    ...(isDone(item, today)
      ? [{ label: 'Numero del sinistro', value: item.sinisterNumber }]
      : getStillToCome(item)),
    { label: 'Richiesta prenotazione', value: item.requestedBookingDate },
  ],
  secondColumnInfo: [{ label: 'Stato lavorazione', value: localeManager(item.status) }],
});
