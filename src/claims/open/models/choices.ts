import type { TextKey } from '@/core/texts/textKey';

interface Choice {
  label: TextKey;
  /** As the claims service reads it. */
  value: string;
}

/** The circumstances of the joint accident report. */
export const baremeTypes: Choice[] = [
  { label: 'openAccident.bareme_code_one', value: '01' },
  { label: 'openAccident.bareme_code_two', value: '02' },
  { label: 'openAccident.bareme_code_three', value: '03' },
  { label: 'openAccident.bareme_code_four', value: '04' },
  { label: 'openAccident.bareme_code_five', value: '05' },
  { label: 'openAccident.bareme_code_six', value: '06' },
  { label: 'openAccident.bareme_code_seven', value: '07' },
  { label: 'openAccident.bareme_code_eight', value: '08' },
  { label: 'openAccident.bareme_code_nine', value: '09' },
  { label: 'openAccident.bareme_code_ten', value: '10' },
  { label: 'openAccident.bareme_code_eleven', value: '11' },
  { label: 'openAccident.bareme_code_twelve', value: '12' },
  { label: 'openAccident.bareme_code_thirteen', value: '13' },
  { label: 'openAccident.bareme_code_fourteen', value: '14' },
  { label: 'openAccident.bareme_code_fifteen', value: '15' },
  { label: 'openAccident.bareme_code_sixteen', value: '16' },
  { label: 'openAccident.bareme_code_seventeen', value: '17' },
];

/** Taken when the customer names no authority. */
export const defaultAuthority: Choice = { label: 'openAccident.authority_ten', value: '10' };

export const authorityIntervenedItems: Choice[] = [
  { label: 'openAccident.authority_zero_one', value: '01' },
  { label: 'openAccident.authority_zero_two', value: '02' },
  { label: 'openAccident.authority_zero_three', value: '03' },
  { label: 'openAccident.authority_zero_four', value: '04' },
  { label: 'openAccident.authority_zero_five', value: '05' },
  { label: 'openAccident.authority_zero_six', value: '06' },
  { label: 'openAccident.authority_zero_seven', value: '07' },
  { label: 'openAccident.authority_zero_eight', value: '08' },
  { label: 'openAccident.authority_zero_nine', value: '09' },
  defaultAuthority,
];

/** Who signed the joint report. */
export const signatureIndicator: Choice[] = [
  { label: 'openAccident.signature_me', value: 'S' },
  { label: 'openAccident.signature_both', value: 'C' },
];

export const driverTypes: Choice[] = [
  { label: 'openAccident.driver_code_co', value: 'CO' },
  { label: 'openAccident.driver_code_vo', value: 'PO' },
  { label: 'openAccident.driver_code_tp', value: 'TP' },
  { label: 'openAccident.driver_code_stop', value: 'VS' },
];

export const counterpartTypes: Choice[] = [
  { label: 'openAccident.counterpart_code_tp', value: 'TP' },
  { label: 'openAccident.counterpart_code_stop', value: 'VS' },
  { label: 'openAccident.counterpart_code_uk', value: 'SC' },
];

const labelFrom = (choices: Choice[]) => (code?: string) =>
  choices.find(({ value }) => value === code)?.label;

export const getAuthorityLabelFromCode = labelFrom(authorityIntervenedItems);
export const getBaremeLabelFromCode = labelFrom(baremeTypes);
export const getDriverLabelFromCode = labelFrom(driverTypes);
export const getCounterpartLabelFromCode = labelFrom(counterpartTypes);
export const getSignatureLabelFromCode = labelFrom(signatureIndicator);
