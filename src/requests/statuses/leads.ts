import { REQUEST_CODE } from '@/core/kinds/requestCode';
import type { SynchronizedRequestStatusModel } from './requestStatus';

/** Pending request as the backend reports it. */
export interface LeadRecord {
  CodiceAgenzia: string;
  NumeroPolizza?: string;
  /** Code of the requested operation, usually a `REQUEST_CODE`. */
  Azione: string;
  Guid?: string;
}

const isRequest = ({ Azione }: LeadRecord) => Object.keys(REQUEST_CODE).includes(String(Azione));

const isSame = (one: LeadRecord) => (other: LeadRecord) =>
  one.CodiceAgenzia === other.CodiceAgenzia &&
  one.Azione === other.Azione &&
  one.NumeroPolizza === other.NumeroPolizza;

/** Skips duplicates and leads that aren't requests. */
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
