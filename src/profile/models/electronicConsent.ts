/*
 * Assembles the data for two requests about the electronic consent, the update of the consent and
 * the e-mail about it; both carry the customer's Kmnv.
 */
import dayjs from 'dayjs';
import { UserModel } from '@/access/models/user';
import { clock } from '@/core/clock';
import { getInitialConfiguration } from '@/core/configuration/native';

export const SendEmailTemplateCodes = { enableCCE: 'CONS001', disableCCE: 'CONS002' } as const;

export const getKmnv = UserModel.findKMNVOf;

export const getCceParametersScheme = (user: UserModel, consent: boolean) => ({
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

/**
 * A missing address becomes '-' and a missing Kmnv leaves the link's parameter blank, so neither
 * appears as "undefined".
 */
export const buildSendCCEEmailSchema = (
  user: UserModel,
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
