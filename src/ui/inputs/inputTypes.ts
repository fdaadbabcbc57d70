import type { KeyboardTypeOptions } from 'react-native';
import { isWorkaroundMailNeeded } from '@/core/configuration/native';
import { formatToItalianEuroCurrency } from '@/core/formatters/amounts';
import { toDecimalPoint } from '@/core/formatters/readAmounts';
import { isValidLoginField } from '@/core/validators/agents';
import { cleanTypedPlate, withoutBlanks } from '@/core/formatters/texts';
import { isValidEmail, isValidPhoneNumber } from '@/core/validators/contacts';
import {
  isTextWithoutQuotes,
  isValidCapValue,
  isValidImportValue,
  isValidLicensePlate,
} from '@/core/validators/fields';
import { isValidFiscalCodeOrVar, isValidFiscalCodeOrVarReg } from '@/core/validators/fiscalCode';
import { isValidIBANValue } from '@/core/validators/iban';

export const InputType = {
  TEXT: 'TEXT',
  EMAIL: 'EMAIL',
  EMAIL_LOGIN: 'EMAIL_LOGIN',
  MOBILE: 'MOBILE',
  NUMBER: 'NUMBER',
  PASSWORD: 'PASSWORD',
  PRICE: 'PRICE',
  NULLISH_PRICE: 'NULLISH_PRICE',
  VEHICLE_PLATE: 'VEHICLE_PLATE',
  FISCAL_CODE_OR_VAR: 'FISCAL_CODE_OR_VAR',
  FISCAL_CODE_OR_VAR_REG: 'FISCAL_CODE_OR_VAR_REF',
  TEXT_NOT_EMPTY: 'TEXT_NOT_EMPTY',
  TEXT_WITHOUT_QUOTES: 'TEXT_WITHOUT_QUOTES',
  IBAN: 'IBAN',
  CAP: 'CAP',
} as const;

export type InputType = (typeof InputType)[keyof typeof InputType];

const isAny = () => true;
const isPrice = (text: string) => isValidImportValue(text);
const isPriceOrZero = (text: string) => isValidImportValue(text, true);

/** Validation of each type, run on blur. */
export const validators: Record<InputType, (text: string) => boolean> = {
  TEXT: isAny,
  EMAIL: isValidEmail,
  EMAIL_LOGIN: isValidLoginField,
  MOBILE: isValidPhoneNumber,
  NUMBER: isAny,
  PASSWORD: isAny,
  PRICE: isPrice,
  NULLISH_PRICE: isPriceOrZero,
  VEHICLE_PLATE: (text) => text.length === 7 && isValidLicensePlate(text),
  FISCAL_CODE_OR_VAR: isValidFiscalCodeOrVar,
  FISCAL_CODE_OR_VAR_REF: isValidFiscalCodeOrVarReg,
  TEXT_NOT_EMPTY: (text) => text !== '',
  TEXT_WITHOUT_QUOTES: isTextWithoutQuotes,
  IBAN: isValidIBANValue,
  CAP: isValidCapValue,
};

const keyboards: Partial<Record<InputType, KeyboardTypeOptions>> = {
  EMAIL: 'email-address',
  EMAIL_LOGIN: 'email-address',
  MOBILE: 'phone-pad',
  NUMBER: 'decimal-pad',
  // iPhones would replace the quotes of a visible password by curly ones.
  PASSWORD: 'ascii-capable',
  PRICE: 'numeric',
  NULLISH_PRICE: 'numeric',
};

export const isEmailType = (type: InputType) => type === InputType.EMAIL || type === InputType.EMAIL_LOGIN;

const isPriceType = (type: InputType) => type === InputType.PRICE || type === InputType.NULLISH_PRICE;

const cleaners: Partial<Record<InputType, (typed: string) => string>> = {
  MOBILE: withoutBlanks,
  VEHICLE_PLATE: cleanTypedPlate,
  FISCAL_CODE_OR_VAR: withoutBlanks,
  FISCAL_CODE_OR_VAR_REF: withoutBlanks,
  PRICE: toDecimalPoint,
  NULLISH_PRICE: toDecimalPoint,
};

/** Removes the blanks of numbers and codes, capitalizes plates, and turns a decimal comma into a point. */
export const cleanTypedText = (type: InputType, typed: string) => cleaners[type]?.(typed) ?? typed;

/** Formats a valid amount as euros, for display while the field isn't focused. */
export const formatPrice = (type: InputType, text: string) =>
  isPriceType(type) && validators[type](text.trim())
    ? formatToItalianEuroCurrency(Number(text), '%n %u')
    : text;

export const getKeyboard = (type: InputType) =>
  (isEmailType(type) && isWorkaroundMailNeeded() ? undefined : keyboards[type]) ?? 'default';
