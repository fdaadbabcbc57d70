import { getCreationDate, getWarning } from '../rules/days';
import { BTT_CONCLUDI_ACQUISTO, BTT_RINNOVO, BTT_RIPR_EMISSIONE } from '../vocabulary/buttonTypes';
import type { InsuranceButtonModel } from './insuranceButton';
import type { InsuranceCardModel } from './insuranceCard';

/** Adds the black box to a renewal button. The backend sends it with the policy only. */
export const addBlackBox = (
  button: InsuranceButtonModel,
  { codeBlackBox }: InsuranceCardModel,
): InsuranceButtonModel => {
  const { type, additionalInfo } = button.info;
  if (type !== BTT_RINNOVO || !codeBlackBox) return button;
  return { ...button, info: { type, additionalInfo: { ...additionalInfo, scatolaNera: codeBlackBox } } };
};

/** True if the purchase isn't completed yet. */
const setDocumentLockFromButtons = (type?: string) =>
  type === BTT_CONCLUDI_ACQUISTO || type === BTT_RIPR_EMISSIONE;

/** Adds the first of the policy's buttons to its card, and the data that depends on it. */
export const addButtons = (
  card: InsuranceCardModel,
  [first]: InsuranceButtonModel[] = [],
): InsuranceCardModel => {
  const button = first && addBlackBox(first, card);
  const expiredDate = button ? button.description : getCreationDate(card.expiredDateJson);
  return {
    ...card,
    button,
    expiredDate,
    documentLock: setDocumentLockFromButtons(button?.info.type),
    warning: getWarning(expiredDate, card.isActive),
  };
};
