import dayjs from 'dayjs';
import { clock } from '@/core/clock';
import { getInitialConfiguration } from '@/core/configuration/native';

/** What the electronic-contract consent needs to know of the customer. */
export interface ConsentingCustomer {
  name?: string;
  lastName?: string;
  email?: string;
  cellPhone?: string;
  fiscalCode?: string;
  agencyCode?: string;
  knmnv?: readonly { agencyId?: string; knmnv?: string }[];
}

export const SendEmailTemplateCodes = { enableCCE: 'CONS001', disableCCE: 'CONS002' } as const;

/** The contract key that the customer holds at the own agency. */
export const getKmnv = ({ knmnv, agencyCode }: ConsentingCustomer) =>
  knmnv?.find(({ agencyId }) => agencyId === agencyCode)?.knmnv;

export const getCceParametersScheme = (user: ConsentingCustomer, consent: boolean) => ({
  Kmnv: getKmnv(user),
  CodFiscale: user.fiscalCode,
  NumTelefono: user.cellPhone,
  Nome: user.name,
  Cognome: user.lastName,
  Email: user.email,
  VerificaCongruenzaDati: true,
  EffettuaSalvataggio: true,
  ConsensoContrattualeElettronico: consent,
});

export const buildSendCCEEmailSchema = (
  user: ConsentingCustomer,
  code: (typeof SendEmailTemplateCodes)[keyof typeof SendEmailTemplateCodes],
) => ({
  To: user.email || '-',
  CodiceTemplate: code,
  ParametriMail: {
    Data: dayjs(clock.now()).format('DD-MM-YYYY'),
    Link: `${getInitialConfiguration().web_site}/consensi?kmnv=${getKmnv(user) ?? ''}`,
    Nome: user.name,
  },
});
