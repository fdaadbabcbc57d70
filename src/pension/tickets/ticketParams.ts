import { UserModel } from '@/access/models/user';
import { IORPRequestTypologiesCodes } from '@/policies/model/pension/requestTypologies';
import type { NewTicket } from '../actions';

const EMPLOYEES_CONTRACT = '00';
const NO_FORM = '-1';

const getCustomer = (user: UserModel) => ({
  CodiceAgenzia: user.agencyCode,
  CognomeCliente: user.surname,
  NomeCliente: user.name,
  KNMV: UserModel.findKMNVOf(user),
});

export const buildCreateIORPTicketParams = (user: UserModel, ticket: NewTicket) => ({
  ...getCustomer(user),
  // The contract is the first two characters. A third one distinguishes products of the same contract.
  CodiceContrattoPIP: ticket.policy.iorpProduct?.slice(0, 2),
  NumeroPolizza: ticket.policy.insuranceNumber,
  CodiceTipologiaTicket: ticket.type,
  CodiceFamigliaDocumento: ticket.typologyCode ?? NO_FORM,
  CodiceTipologiaDocumento: ticket.requestCode ?? NO_FORM,
  TitoloTicket: ticket.title,
  Descrizione: ticket.description,
});

export const buildEmployeeTicketParams = (user: UserModel, { type, policy, form }: NewTicket) => ({
  ...getCustomer(user),
  CodiceContrattoPIP: EMPLOYEES_CONTRACT,
  NumeroPolizza: policy.insuranceNumber,
  CodiceTipologiaTicket: type,
  CodiceFamigliaDocumento: NO_FORM,
  CodiceTipologiaDocumento: NO_FORM,
  TitoloTicket:
    type === IORPRequestTypologiesCodes.recurringPremiumVariation
      ? 'Variazione premio ricorrente'
      : 'Adesione metodo di pagamento',
  Descrizione: JSON.stringify(form),
});
