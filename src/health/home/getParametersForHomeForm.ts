import type { UserModel } from '@/access/models/user';
import { localeManager } from '@/core/texts/localeManager';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import { getProfessionalLabelFromType, type HomeForm } from './homeForm';

/**
 * Request for home assistance, which the backend sends as an e-mail. The photos are sent by the id of their
 * upload session.
 */
export const getParametersForHomeForm = (
  user: UserModel,
  policy: InsuranceDetailModel,
  form: HomeForm,
  SessionId?: string,
) => ({
  Note: `Causale: ${form.activationCausal}`,
  TipoPrestazione: localeManager(getProfessionalLabelFromType(form)),
  Nome: user.name,
  Cognome: user.surname,
  CodiceFiscale: user.fiscalCode,
  Mail: user.email,
  Telefono: form.phoneNumber,
  NomeProdotto: policy.productName,
  NPolizza: policy.number,
  SessionId,
});
