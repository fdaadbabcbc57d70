import { REQUEST_CODE } from '@/core/kinds/requestCode';
import type { SynchronizedRequestStatusModel } from './requestStatus';

/** A request that waits for its agency, as the backend reports it. */
export interface LeadRecord {
  CodiceAgenzia: string;
  NumeroPolizza?: string;
  /** The code of what is asked for. */
  Azione: string;
  Guid?: string;
}

const isRequest = ({ Azione }: LeadRecord) => Object.keys(REQUEST_CODE).includes(String(Azione));

const isSame = (one: LeadRecord) => (other: LeadRecord) =>
  one.CodiceAgenzia === other.CodiceAgenzia &&
  one.Azione === other.Azione &&
  one.NumeroPolizza === other.NumeroPolizza;

/** Leads of other kinds are none of the app's business; a request reported twice counts once. */
export const readLeads = (leads: LeadRecord[]): SynchronizedRequestStatusModel[] =>
  leads
    .filter(isRequest)
    .filter((lead, index, all) => all.findIndex(isSame(lead)) === index)
    .map(({ CodiceAgenzia, NumeroPolizza, Azione, Guid }) => ({
      agencyCode: CodiceAgenzia,
      insuranceNumber: NumeroPolizza,
      guid: Guid,
      code: Number(Azione) || REQUEST_CODE.otherRequest,
    }));
