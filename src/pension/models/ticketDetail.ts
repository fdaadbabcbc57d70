import { IORPRequestTypologiesCodes } from '@/policies/model/pension/requestTypologies';
import { showDay } from '@/policies/model/pension/dates';
import type { NoteRecord, TicketDetailRecord } from './records';

/** For the fund, where its customer writes nothing. */
export const DEFAULT_DESCRIPTION = 'Nessuna descrizione inserita';

export interface TicketNote {
  date: string;
  /** HTML if the fund wrote it. */
  text: string;
  type: 'user' | 'other';
}

/** The content of one without an address comes when the customer asks for it. */
export interface TicketAttachment {
  id: string;
  name: string;
  url?: string;
  base64?: string;
  mimeType?: string;
}

export interface IorpTicketDetailModel {
  /** The oldest first. */
  note: TicketNote[];
  description?: string;
  /** As the backend names it, which wants it back with a reply. */
  state: string;
  uploadedDocuments: TicketAttachment[];
}

const employeeCodes: string[] = [
  IORPRequestTypologiesCodes.adherencePaymentMethod,
  IORPRequestTypologiesCodes.recurringPremiumVariation,
];

/** Employees' changes are described by the form that they filled in. */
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
