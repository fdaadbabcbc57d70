import type { UserModel } from '@/access/models/user';
import { localeManager } from '@/core/texts/localeManager';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import { getProfessionalLabelFromType, type HomeForm } from './homeForm';

/** A call for help at home as the backend mails it. The photos are those of the session. */
export const getParametersForHomeForm = (
  user: UserModel,
  policy: InsuranceDetailModel,
  form: HomeForm,
  SessionId?: string,
) => ({
  Note: `Causale: ${form.activationCausal}`,
  TipoPrestazione: localeManager(getProfessionalLabelFromType(form)),
  Nome: user.name,
  Cognome: user.lastName,
  CodiceFiscale: user.fiscalCode,
  Mail: user.email,
  Telefono: form.phoneNumber,
  NomeProdotto: policy.productName,
  NPolizza: policy.number,
  SessionId,
});
