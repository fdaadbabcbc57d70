import { clock } from '@/core/clock';
import { isLusentaBuild } from '@/core/configuration/native';
import { isValidAgentSerialNumber } from './agents';

/** If two people would get the same code, these letters replace the digits 0 to 9. */
const LETTERS_FOR_DIGITS = 'LMNPQRSTUV';
const MONTHS = 'ABCDEHLMPRST';
const WOMEN_DAY_OFFSET = 40;
const FULL_AGE = 18;

const digit = `[\\d${LETTERS_FOR_DIGITS}]`;
const name = '([A-Z][AEIOU][AEIOUX]|[B-DF-HJ-NP-TV-Z]{2}[A-Z])';
const place = `([A-M](?![0L]{3})${digit}{3}|Z(?![0L])${digit}{3})`;

const fullGrammar = new RegExp(`^${name}{2}${digit}{2}[${MONTHS}]${digit}{2}${place}[A-Z]$`, 'i');
const shape = new RegExp(`^[A-Z]{6}${digit}{2}[${MONTHS}]${digit}{2}[A-Z]${digit}{3}[A-Z]$`, 'i');
const vatNumber = /^\d{11}$/;

const toNumber = (digits: string) =>
  Number(digits.replace(/\D/g, (letter) => String(LETTERS_FOR_DIGITS.indexOf(letter))));

const readBirth = (fiscalCode: string) => {
  const code = fiscalCode.toUpperCase();
  const day = toNumber(code.slice(9, 11));
  return {
    year: toNumber(code.slice(6, 8)),
    month: MONTHS.indexOf(code.charAt(8)),
    day: day > WOMEN_DAY_OFFSET ? day - WOMEN_DAY_OFFSET : day,
  };
};

const daysOf = (month: number, year: number) => new Date(year, month + 1, 0).getDate();

export const isFiscalCode = (text: string) => {
  if (!fullGrammar.test(text)) return false;
  const { year, month, day } = readBirth(text);
  // The code doesn't contain the century. 2000 allows every possible leap year.
  return day >= 1 && day <= daysOf(month, 2000 + year);
};

export const isValidFiscalCodeOrVar = (text: string) => shape.test(text) || vatNumber.test(text);

export const isValidFiscalCodeOrVarReg = (text: string) =>
  isValidFiscalCodeOrVar(text) || isValidAgentSerialNumber(text, isLusentaBuild());

export const isOver18fromFiscalCode = (fiscalCode: string) => {
  if (!fiscalCode) return false;
  const { year, month, day } = readBirth(fiscalCode);
  const now = new Date(clock.now());
  const century = year <= now.getFullYear() % 100 ? 2000 : 1900;
  return new Date(century + year + FULL_AGE, month, day) <= now;
};
