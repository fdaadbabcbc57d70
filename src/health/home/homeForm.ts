import type { TextKey } from '@/core/texts/textKey';
import { isValidPhoneNumber } from '@/core/validators/contacts';

const BookingHomeProfessionalType = {
  profession_zero: '-',
  profession_one: 'plumber',
  profession_two: 'smith',
  profession_three: 'carpenter',
  profession_four: 'other',
} as const;
type Professional = (typeof BookingHomeProfessionalType)[keyof typeof BookingHomeProfessionalType];

/** Answers of the request for a craftsman. */
export interface HomeForm {
  /** Undefined if "-" is selected. */
  professional?: Exclude<Professional, '-'>;
  activationCausal?: string;
  phoneNumber?: string;
}

export const professionItems: { label: TextKey; value: Professional }[] = [
  { label: 'openAccident.profession_zero', value: BookingHomeProfessionalType.profession_zero },
  { label: 'openAccident.profession_one', value: BookingHomeProfessionalType.profession_one },
  { label: 'openAccident.profession_two', value: BookingHomeProfessionalType.profession_two },
  { label: 'openAccident.profession_three', value: BookingHomeProfessionalType.profession_three },
  { label: 'openAccident.profession_four', value: BookingHomeProfessionalType.profession_four },
];

export const getProfessionalLabelFromType = ({ professional }: HomeForm): TextKey =>
  professionItems.find(({ value }) => value === professional)?.label ?? 'openAccident.profession_zero';

export const isHomeFormFilledIn = ({ professional, activationCausal, phoneNumber = '' }: HomeForm) =>
  Boolean(professional && activationCausal) && isValidPhoneNumber(phoneNumber);
