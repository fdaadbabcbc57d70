import { clock } from '@/core/clock';
import { getInitialConfiguration } from '@/core/configuration/native';
import { dayjs } from '@/core/dayjs';
import { UserModel } from './user';

const SendEmailTemplateCodes = { enableCCE: 'CONS001', disableCCE: 'CONS002' };

/** Parameters of the request that saves the consent. */
export const getCceParametersScheme = (user: UserModel, consent: boolean) => ({
  Kmnv: UserModel.findKMNVOf(user),
  CodFiscale: user.fiscalCode,
  NumTelefono: user.cellPhone,
  Nome: user.name,
  Cognome: user.lastName,
  Email: user.email,
  VerificaCongruenzaDati: true,
  EffettuaSalvataggio: true,
  ConsensoContrattualeElettronico: consent,
});

/** Parameters of the e-mail that confirms the consent. */
export const buildSendCCEEmailSchema = (user: UserModel, consent: boolean) => ({
  To: user.email || '-',
  CodiceTemplate: consent ? SendEmailTemplateCodes.enableCCE : SendEmailTemplateCodes.disableCCE,
  ParametriMail: {
    Data: dayjs(clock.now()).format('DD-MM-YYYY'),
    Link: `${getInitialConfiguration().web_site}consensi?kmnv=${UserModel.findKMNVOf(user) ?? ''}`,
    Nome: user.displayName,
  },
});
