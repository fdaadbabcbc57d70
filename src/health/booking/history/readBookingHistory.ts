import { localeManager } from '@/core/texts/localeManager';
import { type BookingDocument, type BookingHistory, BookingHistoryStatuses } from '../models/bookingHistory';

export interface HistoryRecord {
  Id_richiesta: string;
  Stato_lavorazione?: string;
  Flag_prenotazione?: string;
  Data_presentazione?: string;
  Data_richiesta?: string;
  Prestazione?: string;
  Struttura?: string;
  Assicurato?: string;
  Slot_prenotazione?: { Slot_disponibilita?: string }[];
  Sinistro?: string;
}

export interface DocumentRecord {
  Tipologia?: string;
  Contenuto_documento: string;
}

const statuses: Partial<Record<string, BookingHistory['status']>> = {
  'richiesta autorizzata': BookingHistoryStatuses.authorized,
  'non autorizzato': BookingHistoryStatuses.denied,
  'in lavorazione': BookingHistoryStatuses.pending,
  'richiesta inviata': BookingHistoryStatuses.sent,
};

/** Requests in progress have no documents yet. */
export const readBookingHistory = (record: HistoryRecord): BookingHistory => {
  const status = statuses[record.Stato_lavorazione?.toLowerCase() ?? ''] ?? BookingHistoryStatuses.unknown;
  return {
    id: record.Id_richiesta,
    status,
    booked: record.Flag_prenotazione === 'S',
    bookingDate: record.Data_presentazione,
    examName: record.Prestazione,
    healthFacilityName: record.Struttura,
    insured: record.Assicurato,
    requestedBookingDate: record.Data_richiesta,
    requestedBookingProposedDates: (record.Slot_prenotazione ?? []).flatMap(
      (slot) => slot.Slot_disponibilita ?? [],
    ),
    sinisterNumber: record.Sinistro,
    documents: [],
    loading: status !== BookingHistoryStatuses.pending,
  };
};

const TAKEN_CHARGE = 'presa in carico';

const getDocumentNameByType = (type: string, isDenied: boolean) => {
  if (type !== TAKEN_CHARGE) return localeManager('booking.booking_history_liquidation_download_cta');
  const name = isDenied
    ? 'booking.booking_history_denied_document_download_cta'
    : 'booking.booking_history_document_download_cta';
  return `${localeManager(name)} ${type}`;
};

export const readDocuments = (records: DocumentRecord[], isDenied: boolean): BookingDocument[] =>
  records.map(({ Tipologia: type = '', Contenuto_documento: content }) => ({
    name: getDocumentNameByType(type.toLowerCase(), isDenied),
    type,
    content,
  }));
