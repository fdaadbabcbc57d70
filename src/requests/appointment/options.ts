import type { TextKey } from '@/core/texts/textKey';

/** Topics of a call by the customer service. */
export const UserRequestInformation = {
  insurance: 'Polizze',
  accident: 'Sinistri',
  privateArea: 'Area Riservata',
  caring: 'Iniziative di Caring',
} as const;

interface Option {
  label: TextKey;
  value: string;
}

/** Topics of an appointment with an agency. */
export const requestsType: readonly Option[] = [
  { label: 'openAccident.request_car', value: 'Auto' },
  { label: 'openAccident.request_home', value: 'Casa' },
  { label: 'openAccident.request_health', value: 'Salute' },
  { label: 'openAccident.request_savings', value: 'Risparmi' },
  { label: 'openAccident.request_job', value: 'Professione' },
  { label: 'openAccident.request_business', value: 'Impresa' },
  { label: 'openAccident.request_providence', value: 'Previdenza' },
  { label: 'openAccident.request_other', value: 'Altro' },
];

export const informationType: readonly Option[] = [
  { label: 'openAccident.information_insurances', value: UserRequestInformation.insurance },
  { label: 'openAccident.information_accidents', value: UserRequestInformation.accident },
  { label: 'openAccident.information_private_area', value: UserRequestInformation.privateArea },
  { label: 'openAccident.information_caring_initiatives', value: UserRequestInformation.caring },
];

/** Parts of the day for a call by an agency. */
export const agencyPhoneHoursLabels = ['Mattino (08:00 - 13:00)', 'Pomeriggio (13:00 - 20:00)'] as const;

/** Parts of the day for a call by the customer service. */
export const userPhoneHoursLabels = [
  'Mattino (09:00 - 12:00)',
  'Primo pomeriggio (12:00 - 15:00)',
  'Tardo pomeriggio (15:00 - 18:00)',
] as const;
