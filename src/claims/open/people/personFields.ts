import type { InvolvedPersonData } from '@/claims/models/involvedPerson';
import type { TextKey } from '@/core/texts/textKey';
import { isValidName } from '@/core/validators/fields';
import type { CustomInputProps } from '@/ui/inputs/customInputProps';
import { validators, InputType } from '@/ui/inputs/inputTypes';

/** Text inputs of the form for a person. */
export type PersonTexts = Partial<Omit<InvolvedPersonData, 'type' | 'nominative' | 'injuredRole'>>;

interface PersonField extends Pick<CustomInputProps<string>, 'optional' | 'maxLength' | 'autoCapitalize'> {
  id: keyof PersonTexts;
  title: TextKey;
  type: InputType;
}

export const personFields: PersonField[] = [
  { id: 'name', title: 'openAccident.people_name', type: InputType.TEXT, autoCapitalize: 'words' },
  { id: 'surname', title: 'openAccident.people_surname', type: InputType.TEXT, autoCapitalize: 'words' },
  {
    id: 'fiscalCodeOrVar',
    title: 'openAccident.people_fiscal_code',
    type: InputType.FISCAL_CODE_OR_VAR,
    optional: true,
    maxLength: 16,
    autoCapitalize: 'characters',
  },
  {
    id: 'address',
    title: 'insurances.address',
    type: InputType.TEXT,
    optional: true,
    autoCapitalize: 'words',
  },
  { id: 'email', title: 'openAccident.people_email', type: InputType.EMAIL, optional: true },
  {
    id: 'phoneNumber',
    title: 'openAccident.people_telephone_number',
    type: InputType.MOBILE,
    optional: true,
  },
];

const isFieldSet = ({ id, type, optional }: PersonField, { [id]: text = '' }: PersonTexts) =>
  optional ? text === '' || validators[type](text) : isValidName(text);

/** Name and surname are required. All other fields must be valid or empty. */
export const isPersonSet = (person: PersonTexts): person is PersonTexts & { name: string; surname: string } =>
  personFields.every((field) => isFieldSet(field, person));
