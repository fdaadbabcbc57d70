/*
 * Creates a policy's health bookings from a table of states, with days counted from today, and
 * attaches documents generated or read on the spot. `createBookings` derives the dates, flag, slot
 * and claim number of each booking from its day offset and its position in the table, so
 * reordering the rows changes them.
 */
import { readFileSync } from 'node:fs';
import path from 'node:path';
import { displayDateIn } from '../days';
import type { Policy } from '../policies/policies';

interface DocumentRecord {
  Tipologia: string;
  /** Base64. */
  Contenuto_documento: string;
}

/** A hospital stay, visit or exam that the customer asked the company to arrange. */
interface BookingRecord {
  Id_richiesta: string;
  Stato_lavorazione: string;
  /**
   * 'N' for the future bookings except the first row, 'S' for the rest: the rows at 20 and 9 days
   * get 'N', the one at 12 gets 'S'.
   */
  Flag_prenotazione: 'S' | 'N';
  Data_presentazione?: string;
  /**
   * Ten days before today or before the appointment, whichever is earlier: an offset of 12 gives
   * -10, and -40 gives -50.
   */
  Data_richiesta: string;
  Prestazione: string;
  Struttura: string;
  Assicurato: string;
  /**
   * Filled only for future bookings, with a single morning slot on the day of the appointment.
   */
  Slot_prenotazione: { Slot_disponibilita: string }[];
  /**
   * Only past bookings have one. It ends with the row's index, so the fourth row gets 2026/773.
   */
  Sinistro?: string;
}

export interface Booking {
  policy: string;
  record: BookingRecord;
  documents: DocumentRecord[];
}

/**
 * Reads from disk at each call, and throws if the image isn't at this path relative to the folder
 * of this module.
 */
const readPicture = () =>
  readFileSync(path.join(__dirname, '../../../../src/assets/images/default@3x.png')).toString('base64');

/**
 * Writes a one-page PDF by hand. The text goes unescaped between parentheses, so it must have no
 * unbalanced parentheses or backslashes, and must be plain ASCII for `Length` to equal the bytes.
 */
const drawPdf = (text: string) => {
  const drawing = `BT /F1 18 Tf 60 760 Td (${text}) Tj ET`;
  // Objects are numbered by position and refer to each other by number, as in `4 0 R` for the
  // drawing. Adding one also means raising `Size`, which is the highest number plus one.
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    '<</Type/Pages/Kids[3 0 R]/Count 1>>',
    '<</Type/Page/Parent 2 0 R/MediaBox[0 0 595 842]/Contents 4 0 R/Resources<</Font<</F1 5 0 R>>>>>>',
    `<</Length ${drawing.length}>>stream\n${drawing}\nendstream`,
    '<</Type/Font/Subtype/Type1/BaseFont/Helvetica>>',
  ].map((object, index) => `${index + 1} 0 obj${object}endobj\n`);
  return Buffer.from(`%PDF-1.4\n${objects.join('')}trailer<</Root 1 0 R/Size 6>>\n%%EOF`).toString('base64');
};

const picture = (): DocumentRecord => ({
  Tipologia: 'PRESA IN CARICO',
  Contenuto_documento: readPicture(),
});
const statement = (): DocumentRecord => ({
  Tipologia: 'LIQUIDAZIONE',
  Contenuto_documento: drawPdf('Prospetto di liquidazione'),
});

/**
 * Despite its name, `isoDateIn` is a number of days from today, negative for the past.
 */
type Past = [status: string, exam: string, isoDateIn: number, documents: DocumentRecord[]];

/** One booking in each state, some in the future and some in the past. */
const past = (): Past[] => [
  ['RICHIESTA AUTORIZZATA', 'VISITA CARDIOLOGICA', 12, [picture()]],
  ['IN LAVORAZIONE', 'ECOGRAFIA ADDOME COMPLETO', 20, []],
  ['RICHIESTA INVIATA', 'ESAMI DEL SANGUE', 9, []],
  ['RICHIESTA AUTORIZZATA', 'INTERVENTO AL MENISCO', -40, [picture(), statement()]],
  ['NON AUTORIZZATO', 'VISITA ODONTOIATRICA', -15, [picture()]],
  ['ANNULLATA DALLA STRUTTURA', 'RISONANZA MAGNETICA', -90, []],
];

export const createBookings = ({ record: { NumeroPolizza } }: Policy): Booking[] =>
  past().map(([Stato_lavorazione, Prestazione, days, documents], index) => ({
    policy: NumeroPolizza,
    documents,
    record: {
      Id_richiesta: `${NumeroPolizza}-${index + 1}`,
      Stato_lavorazione,
      Flag_prenotazione: days > 0 && index > 0 ? 'N' : 'S',
      Data_presentazione: displayDateIn(days),
      Data_richiesta: displayDateIn(Math.min(days, 0) - 10),
      Prestazione,
      Struttura: 'Clinica San Marco',
      Assicurato: 'Elisa Rossi',
      Slot_prenotazione:
        days > 0 ? [{ Slot_disponibilita: `${displayDateIn(days)} Mattino (08:00 - 10:00)` }] : [],
      Sinistro: days < 0 ? `2026/77${index}` : undefined,
    },
  }));

export const bookableExams = [
  'VISITA CARDIOLOGICA',
  'VISITA DERMATOLOGICA',
  'VISITA ODONTOIATRICA',
  'VISITA ORTOPEDICA',
  'ECOGRAFIA ADDOME COMPLETO',
  'ESAMI DEL SANGUE',
  'RADIOGRAFIA DEL TORACE',
  'RISONANZA MAGNETICA',
  'TAC',
];
