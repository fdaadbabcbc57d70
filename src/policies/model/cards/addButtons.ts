import { getCreationDate, getWarning } from '../rules/days';
import { BTT_CONCLUDI_ACQUISTO, BTT_RINNOVO, BTT_RIPR_EMISSIONE } from '../vocabulary/buttonTypes';
import type { InsuranceButtonModel } from './insuranceButton';
import type { InsuranceCardModel } from './insuranceCard';

/** A renewal tells of the policy's black box, which the backend's buttons don't know. */
export const addBlackBox = (
  button: InsuranceButtonModel,
  { codeBlackBox }: InsuranceCardModel,
): InsuranceButtonModel => {
  const { type, additionalInfo } = button.info;
  if (type !== BTT_RINNOVO || !codeBlackBox) return button;
  return { ...button, info: { type, additionalInfo: { ...additionalInfo, scatolaNera: codeBlackBox } } };
};

/** Whether a purchase is still to be concluded. */
const setDocumentLockFromButtons = (type?: string) =>
  type === BTT_CONCLUDI_ACQUISTO || type === BTT_RIPR_EMISSIONE;

/** Of a policy's own buttons, its card has the first. */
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
