import { isValidLicensePlate } from '@/core/validators/fields';

export const MAX_PLATE_LENGTH = 10;

export const isPlate = (text: string) =>
  text.length >= 7 && text.length <= MAX_PLATE_LENGTH && isValidLicensePlate(text);
