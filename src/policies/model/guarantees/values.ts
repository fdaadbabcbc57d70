import { formatNumber } from '@/core/formatters/amounts';
import { readEuros } from '@/core/formatters/readAmounts';
import { capitalizeFirstLetter } from '@/core/formatters/texts';
import type { GuaranteeRecord, LimitRecord } from './insuranceGuarantee';

const labels: Record<string, string | undefined> = {
  Scoperti: 'Scoperto',
  ValAss: 'Valore assicurato',
  RenditaMensile: 'Rendita mensile',
  Massimali: 'Massimali',
  Capitali: 'Capitali',
  SommaAssicurata: 'Somma assicurata',
  ValTesto: 'Valore testo',
  Franchige: 'Franchigie',
  Tipo: 'Tipo',
  Diaria: 'Diaria',
};

/** Formats amounts and percentages. Other texts, and amounts with a decimal comma, stay unchanged. */
const convertString = (value: string | number, field?: string) => {
  const text = String(value);
  const isPercentage = field?.toLowerCase() === 'scoperti' && !text.includes('€');
  const number = text.includes(',') && !isPercentage ? undefined : readEuros(value);
  return number === undefined ? text : `${formatNumber(number)} ${isPercentage ? '%' : '€'}`;
};

const getValueGuaranteeFromArray = (limits: LimitRecord[]) =>
  limits.map(({ Descrizione, ValoreStringa, ValoreNumerico }) => ({
    label: capitalizeFirstLetter(Descrizione),
    value: ValoreStringa || (ValoreNumerico == null ? undefined : convertString(ValoreNumerico)),
  }));

const getFields = ({ Codice, Descrizione, ...fields }: GuaranteeRecord) => Object.entries(fields);

const isPlain = (value: unknown): value is string | number =>
  Boolean(value) && ['string', 'number'].includes(typeof value);
const isLimits = (value: unknown): value is LimitRecord[] => Array.isArray(value) && value.length > 0;

const getFieldValue = (field: string, value: unknown) => {
  if (isLimits(value)) return getValueGuaranteeFromArray(value);
  return isPlain(value) ? convertString(value, field) : undefined;
};

/** Rows of a motor guarantee, one for each field with a value. */
export const getInfoGuarantees = (guarantee: GuaranteeRecord) =>
  getFields(guarantee)
    .map(([field, value]) => ({ label: labels[field], value: getFieldValue(field, value) }))
    .filter(({ value }) => value);

const getValue = (guarantee: GuaranteeRecord) => {
  const limits = [guarantee.Franchige, guarantee.Massimali].find(isLimits);
  if (limits) return getValueGuaranteeFromArray(limits);
  for (const [field, value] of getFields(guarantee)) {
    if (isPlain(value)) return field === 'ValTesto' ? String(value) : convertString(value, field);
  }
  return undefined;
};

/** Rows of any other branch, one for each guarantee. */
export const getInfoGuaranteesElementary = (guarantees: GuaranteeRecord[]) =>
  guarantees.map((guarantee) => ({
    label: capitalizeFirstLetter(guarantee.Descrizione) || 'N/D',
    value: getValue(guarantee),
  }));
