import type { InfoMessage } from '@/core/configuration/infoMessage';
import { dayjs } from '@/core/dayjs';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import { isSavesInsurance } from '@/policies/model/vocabulary/productLines';
import { ALTRO } from '@/policies/model/vocabulary/webLabels';

type Policy = Pick<InsuranceDetailModel, 'labelWebType' | 'productCode' | 'validityDate'>;

interface RemoteMessages {
  infoSavesMessage?: InfoMessage;
  infoOblioMessage?: InfoMessage;
}

const isForSavings = ({ labelWebType }: Policy) => isSavesInsurance(labelWebType) || labelWebType === ALTRO;

/** True if the message is for this product and the policy started after the message's date. */
const isForProduct = ({ productCode, validityDate }: Policy, { products, ...message }: InfoMessage) =>
  !!productCode &&
  !!products?.includes(productCode) &&
  !!message.validityDate &&
  dayjs(validityDate).isAfter(message.validityDate);

/** Messages from the remote configuration that apply to this policy. */
export const getInfoMessages = (
  policy: Policy,
  { infoSavesMessage = {}, infoOblioMessage = {} }: RemoteMessages,
): InfoMessage[] =>
  [
    ...(isForSavings(policy) ? [{ ...infoSavesMessage, title: undefined }] : []),
    ...(isForProduct(policy, infoOblioMessage) ? [infoOblioMessage] : []),
  ].filter(({ show, messageHTML }) => show && messageHTML);
