import type { TextKey } from '@/core/texts/textKey';
import { colors } from '@/ui/theme';
import { showDay } from '@/policies/model/pension/dates';
import type { TicketRecord } from './records';

/** "pending" means that the fund is waiting for the customer. */
export type TicketState = 'open' | 'pending' | 'close';

/** A request to a pension fund. */
export interface IorpTicketModel {
  id: string;
  name: string;
  /** `openingDate` is formatted for display, `openedAt` is the backend's value. */
  openingDate: string;
  openedAt: string;
  typologyTitle?: string;
  typologyCode: string;
  requestTitle?: string;
  requestCode: string;
  /** One of `IORPRequestTypologiesCodes`. */
  code: string;
  currentState: TicketState;
}

const states: Record<string, TicketState | undefined> = {
  AttesaLavorazione: 'open',
  InBozza: 'open',
  Chiuso: 'close',
};

export const ticketStates: Record<TicketState, { title: TextKey; gradient: readonly string[] }> = {
  open: { title: 'iorp.iorp_request_open_status_title_label', gradient: colors.BLUE_GRADIENT },
  pending: { title: 'iorp.iorp_request_pending_status_title_label', gradient: colors.YELLOW_GRADIENT },
  close: { title: 'iorp.iorp_request_close_status_title_label', gradient: colors.GRAY_GRADIENT },
};

export const readTicket = (record: TicketRecord): IorpTicketModel => ({
  id: record.IdTicket,
  name: record.TitoloTicket,
  openingDate: showDay(record.AperturaTicket),
  openedAt: record.AperturaTicket ?? '',
  typologyTitle: record.TipologiaTicket,
  typologyCode: record.CodiceFamigliaDocumento,
  requestTitle: record.TipologiaDocumento,
  requestCode: record.CodiceTipologiaDocumento,
  code: record.CodiceTipologiaTicket,
  currentState: states[record.Stato] ?? 'pending',
});

export const sortTicketsByNewest = (tickets: readonly IorpTicketModel[]) =>
  [...tickets].sort((one, other) => other.openedAt.localeCompare(one.openedAt));
