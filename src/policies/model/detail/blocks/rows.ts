import type { Amount } from '@/core/formatters/readAmounts';
import { capitalizeFirstLetter } from '@/core/formatters/texts';
import { localeManager } from '@/core/texts/localeManager';
import type { HeaderRow, InsuranceDetailModel, LabelledValue } from '../insuranceDetail';

/** Data that the header and the card are built from. */
export type Policy = Pick<
  InsuranceDetailModel,
  | 'type'
  | 'number'
  | 'formattedExpiredDate'
  | 'productName'
  | 'plates'
  | 'models'
  | 'address'
  | 'addresses'
  | 'valuesSaves'
  | 'fraction'
  | 'pendingPaymentsInfo'
  | 'iorpProduct'
  | 'annualPrize'
>;

export interface Block {
  headerList: HeaderRow[];
  cardList: LabelledValue[];
  titlePrize: string;
  /** Set if the card shows another amount than the premium. */
  annualPrize?: Amount;
}

type Label = 'insurance_number' | 'expire' | 'plate' | 'model' | 'address' | 'addresses' | 'product_name';

export const row = (label: Label, content: Omit<HeaderRow, 'label'>): HeaderRow => ({
  label: `${capitalizeFirstLetter(localeManager(`insurances.${label}`))}:`,
  ...content,
});

export const nameRow = ({ productName }: Policy) => row('product_name', { value: productName });
export const numberRow = ({ number }: Policy) => row('insurance_number', { value: number });
export const expiryRow = ({ formattedExpiredDate }: Policy) =>
  row('expire', { value: formattedExpiredDate, loading: true });

export const dropEmpty = (rows: HeaderRow[]) => rows.filter(({ value, values }) => value || values?.length);

/** Payment frequency and pending payments, the first rows of the card. */
export const appendOtherData = ({ fraction, pendingPaymentsInfo }: Policy) => [
  ...(fraction
    ? [
        { label: 'Frazionamento', value: fraction },
        { label: ' ', value: ' ' },
      ]
    : []),
  ...pendingPaymentsInfo,
];

export const showLastPremium = (policy: Policy) => ({
  cardList: appendOtherData(policy),
  titlePrize: localeManager('insurances.annual_prize'),
});

export const dropTitled = (rows: LabelledValue[], title: string) =>
  rows.filter(({ label }) => !label.toLowerCase().includes(title.toLowerCase()));

/** Shows `first` as the amount of the card and removes it from the rows below. */
export const headWith = (first: LabelledValue | undefined, rows: LabelledValue[]) => {
  const titlePrize = first?.label ?? 'Dati non disponibili';
  return { titlePrize, annualPrize: first?.value ?? '', cardList: dropTitled(rows, titlePrize) };
};
