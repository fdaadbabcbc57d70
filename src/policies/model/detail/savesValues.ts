import { formatImport } from '@/core/formatters/readAmounts';
import { capitalizeFirstLetter } from '@/core/formatters/texts';
import type { DetailRecord } from './detailRecord';
import type { LabelledValue } from './insuranceDetail';

const SavesLabels = {
  redemptionValue: 'Valore Riscatto',
  grossSurrenderValue: 'Valore di riscatto lordo',
  cumulativePremiumsPaid: 'Cumulo Premi Versati',
  totalPrizes: 'Totale Premi',
  deathCaseValue: 'Valore caso morte',
} as const;

const renamed: Record<string, string | undefined> = {
  [SavesLabels.redemptionValue]: SavesLabels.grossSurrenderValue,
  [SavesLabels.cumulativePremiumsPaid]: SavesLabels.totalPrizes,
};

const getSaveslabels = (label = '') => renamed[label] ?? capitalizeFirstLetter(label);

/** Values of a savings policy. */
export const readValuesSaves = (values: DetailRecord['CalcoloValori']): LabelledValue[] | undefined =>
  values?.ListaValori?.map(({ EtichettaImporto, Importo }) => ({
    label: getSaveslabels(EtichettaImporto),
    value: formatImport(Importo) ?? 'n/d',
  }));

/** Puts the surrender value first or, if that is zero, the value paid in case of death. */
export const getOrderedSavesValues = (values: LabelledValue[] = []) => {
  const find = (wanted: string) => values.find(({ label }) => label === wanted);
  const surrender = find(SavesLabels.grossSurrenderValue);
  const first = surrender?.value === '0,00 €' ? find(SavesLabels.deathCaseValue) : surrender;
  return first ? [first, ...values.filter((value) => value !== first)] : values;
};
