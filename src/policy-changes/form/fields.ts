import type { TextKey } from '@/core/texts/textKey';
import { type InputType, validators } from '@/ui/inputs/inputTypes';
import type { FormValueMap } from './values';

/** Types of inputs, each with its error for an invalid text. Those without an error accept any text. */
export const errorTexts = {
  TEXT: undefined,
  NUMBER: undefined,
  PRICE: 'insurances.error_msg_numbers',
  NULLISH_PRICE: 'insurances.error_msg_numbers',
  FISCAL_CODE_OR_VAR: 'auth.errors.err_wrong_cf_piva',
  IBAN: 'wft.error_iban',
  CAP: 'wft.error_cap',
} satisfies Partial<Record<InputType, TextKey | undefined>>;

export type FieldInputType = keyof typeof errorTexts;

interface Asked<Id> {
  id: Id;
  /** Disables "Conferma" until the field is filled in. Ignored while it is hidden. */
  isRequired?: boolean;
}

/**
 * Pass `value` for a controlled field. Without it the field keeps its own state, and is empty again after it
 * was hidden.
 */
interface InputField<Id> extends Asked<Id> {
  fieldType: 'inputField';
  type?: FieldInputType;
  title?: string;
  placeholder?: string;
  multiline?: boolean;
  value?: string;
  /** Shows the validation error, but doesn't block the form. */
  allowInvalid?: boolean;
}

interface Picker<Id> extends Asked<Id> {
  fieldType: 'picker';
  title: string;
  options: readonly string[];
  /** Only for a single choice. Multiple choices are always controlled by the form. */
  value?: string;
  isMulti?: boolean;
}

interface Checkbox<Id> extends Asked<Id> {
  fieldType: 'checkbox';
  description: string;
}

interface Calendar<Id> extends Asked<Id> {
  fieldType: 'calendar';
  dateTitle?: string;
  /** "DD/MM/YYYY". Days before today can't be picked. */
  value?: string;
}

/** Time field. Always controlled by the form. */
interface DateTimePicker<Id> extends Asked<Id> {
  fieldType: 'dateTimePicker';
  /** "DD/MM/YYYY", the day of this time. If it is today, past times can't be picked. */
  day?: string;
}

interface Attachments<Place> extends Asked<Place> {
  fieldType: 'uploadAttachments';
  title: string;
}

interface Download {
  fieldType: 'downloadDocument';
  title: string;
  onPress: () => void;
}

interface Label {
  fieldType: 'label';
  title: string;
}

interface Box {
  fieldType: 'box';
  title?: string;
  /** Text between double asterisks is bold. */
  description: string;
  note?: string;
}

/**
 * One field of a form. Hide it with `isHidden` instead of removing it: the index in the list is its React
 * key.
 */
export type FieldDescriptor<Id extends string = string, Place extends string = string> = {
  isHidden?: boolean;
} & (
  | InputField<Id>
  | Picker<Id>
  | Checkbox<Id>
  | Calendar<Id>
  | DateTimePicker<Id>
  | Attachments<Place>
  | Download
  | Label
  | Box
);

export const isValid = ({ type = 'TEXT' }: Pick<InputField<string>, 'type'>, text: string) =>
  validators[type](text);

/** Visible inputs with invalid text. Also finds those that haven't lost focus since the last change. */
export const getInvalidFieldIds = <Id extends string, Place extends string>(
  fields: readonly FieldDescriptor<Id, Place>[],
  values: FormValueMap<Id>,
) =>
  fields.flatMap((field) => {
    if (field.fieldType !== 'inputField' || field.isHidden || field.allowInvalid) return [];
    const text = values[field.id];
    return text && !isValid(field, text) ? [field.id] : [];
  });
