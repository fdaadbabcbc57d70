import { useAppSelector } from '@/core/state';
import { isValidPhoneNumber } from '@/core/validators/contacts';
import { getMfaPhoneNumberState } from '../selectors';

export const usePhoneForm = () => {
  const { number, prefix } = useAppSelector(getMfaPhoneNumberState).dataToSend;
  const isValid = isValidPhoneNumber(number);
  // The customer may enter a number that includes its own prefix.
  const ownPrefix = number.startsWith('+') ? '' : prefix;

  return {
    fullNumber: (ownPrefix + number).replace(/[^+\d]/g, ''),
    isWrong: number !== '' && !isValid,
    isComplete: isValid && prefix !== '',
  };
};
