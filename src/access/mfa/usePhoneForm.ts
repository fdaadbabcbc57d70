import { useAppSelector } from '@/core/state';
import { isValidPhoneNumber } from '@/core/validators/contacts';
import { getMfaPhoneNumberState } from '../selectors';

/** The number for the SMS codes, as it stands in the two fields. */
export const usePhoneForm = () => {
  const { number, prefix } = useAppSelector(getMfaPhoneNumberState).dataToSend;
  const isValid = isValidPhoneNumber(number);
  // A number may be typed with an international prefix of its own.
  const ownPrefix = number.startsWith('+') ? '' : prefix;

  return {
    fullNumber: (ownPrefix + number).replace(/[^+\d]/g, ''),
    isWrong: number !== '' && !isValid,
    isComplete: isValid && prefix !== '',
  };
};
