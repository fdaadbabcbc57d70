import { isValidLicensePlate } from '@/core/validators/fields';

export const LONGEST_PLATE = 10;

export const isPlate = (text: string) =>
  text.length >= 7 && text.length <= LONGEST_PLATE && isValidLicensePlate(text);
