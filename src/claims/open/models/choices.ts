import type { TextKey } from '@/core/texts/textKey';

/** `value` is the code that the claims service expects. */
export interface Choice<Value extends string = string> {
  label: TextKey;
  value: Value;
}

export enum DriverCodeIndicators {
  contractor = 'CO',
  vehicleOwner = 'PO',
  otherPerson = 'TP',
  stop = 'VS',
}

export enum CounterpartDriverCodeIndicators {
  otherPerson = 'TP',
  stop = 'VS',
  unknown = 'SC',
}

/** Signatures on the joint accident report: `s` is the customer alone, `c` both drivers. */
export enum SignatureIndicator {
  s = 'S',
  c = 'C',
}

/** Circumstances on the joint accident report. */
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

/** Sent if the customer chooses no authority. */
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

export const signatureIndicator: Choice<SignatureIndicator>[] = [
  { label: 'openAccident.signature_me', value: SignatureIndicator.s },
  { label: 'openAccident.signature_both', value: SignatureIndicator.c },
];

export const driverTypes: Choice<DriverCodeIndicators>[] = [
  { label: 'openAccident.driver_code_co', value: DriverCodeIndicators.contractor },
  { label: 'openAccident.driver_code_vo', value: DriverCodeIndicators.vehicleOwner },
  { label: 'openAccident.driver_code_tp', value: DriverCodeIndicators.otherPerson },
  { label: 'openAccident.driver_code_stop', value: DriverCodeIndicators.stop },
];

export const counterpartTypes: Choice<CounterpartDriverCodeIndicators>[] = [
  { label: 'openAccident.counterpart_code_tp', value: CounterpartDriverCodeIndicators.otherPerson },
  { label: 'openAccident.counterpart_code_stop', value: CounterpartDriverCodeIndicators.stop },
  { label: 'openAccident.counterpart_code_uk', value: CounterpartDriverCodeIndicators.unknown },
];

export const involvedPeoplePresenceData: Choice<'no' | 'yes'>[] = [
  { label: 'common.no', value: 'no' },
  { label: 'common.yes', value: 'yes' },
];

const labelFrom = (choices: Choice[]) => (code?: string) =>
  choices.find(({ value }) => value === code)?.label;

export const getAuthorityLabelFromCode = labelFrom(authorityIntervenedItems);
export const getBaremeLabelFromCode = labelFrom(baremeTypes);
export const getDriverLabelFromCode = labelFrom(driverTypes);
export const getCounterpartLabelFromCode = labelFrom(counterpartTypes);
export const getSignatureLabelFromCode = labelFrom(signatureIndicator);
