import { IORPRequestTypologiesCodes } from '@/policies/model/pension/requestTypologies';
import { showDay } from '@/policies/model/pension/dates';
import type { NoteRecord, TicketDetailRecord } from './records';

/** Sent to the fund if the customer writes nothing. */
export const DEFAULT_DESCRIPTION = 'Nessuna descrizione inserita';

export interface TicketNote {
  date: string;
  /** HTML in notes of the fund, plain text in those of the customer. */
  text: string;
  type: 'user' | 'other';
}

/** An attachment without a `url` is downloaded when the customer opens it. */
export interface TicketAttachment {
  id: string;
  name: string;
  url?: string;
  base64?: string;
  mimeType?: string;
}

export interface IorpTicketDetailModel {
  /** Oldest first. */
  note: TicketNote[];
  description?: string;
  /** The backend's value, which it expects back with a reply. */
  state: string;
  uploadedDocuments: TicketAttachment[];
}

const employeeCodes: string[] = [
  IORPRequestTypologiesCodes.adherencePaymentMethod,
  IORPRequestTypologiesCodes.recurringPremiumVariation,
];

/** For employees' changes, the description is the JSON of the form that they filled in. */
const readDescription = (text: string | undefined, code: string) =>
  text?.includes('{') && employeeCodes.includes(code)
    ? Object.entries(JSON.parse(text))
        .map(([name, value]) => `${name}: ${String(value)}`)
        .join('\n')
    : text;

export const readNote = ({ Data, Testo = '', TipoNota }: NoteRecord): TicketNote => ({
  date: showDay(Data),
  text: Testo,
  type: TipoNota === 'Direzione' ? 'other' : 'user',
});

export const readTicketDetail = (
  { Note = [], Descrizione, Stato, Allegati = [] }: TicketDetailRecord,
  { code }: { code: string },
): IorpTicketDetailModel => ({
  note: Note.map(readNote).reverse(),
  description: readDescription(Descrizione, code),
  state: Stato,
  uploadedDocuments: Allegati.map(({ IdAllegato, NomeFile, Url }) => ({
    id: IdAllegato,
    name: NomeFile,
    url: Url,
  })),
});
