import type { BlankForm } from '@/pension/models/documents';
import { checks, InputType } from '@/ui/inputs/inputTypes';
import type { FormValueMap } from './values';

interface Asked<Id> {
  id: Id;
  /** "Conferma" waits for it while it is shown. */
  isRequired?: boolean;
}

/** Without a `value` a text or a choice is the field's own: it comes back empty after it was hidden. */
interface InputField<Id> extends Asked<Id> {
  fieldType: 'inputField';
  type?: InputType;
  title?: string;
  placeholder?: string;
  multiline?: boolean;
  value?: string;
  /** What fails its check is drawn so, and may be sent all the same. */
  allowInvalid?: boolean;
}

interface Picker<Id> extends Asked<Id> {
  fieldType: 'picker';
  title: string;
  options: readonly string[];
  /** Of one choice; several ones are always those that the form holds. */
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
  /** "DD/MM/YYYY"; none before today can be picked. */
  value?: string;
}

/** An hour, always the one that the form holds. */
interface DateTimePicker<Id> extends Asked<Id> {
  fieldType: 'dateTimePicker';
  /** "DD/MM/YYYY", of the hour: today none that has passed can be picked. */
  day?: string;
}

interface Attachments<Place> extends Asked<Place> {
  fieldType: 'uploadAttachments';
  title: string;
}

interface Download {
  fieldType: 'downloadDocument';
  title: string;
  /** Nothing happens until it is there. */
  document?: BlankForm;
}

interface Label {
  fieldType: 'label';
  title: string;
}

interface Box {
  fieldType: 'box';
  title?: string;
  /** Runs between double asterisks are bold. */
  description: string;
  note?: string;
}

/** One field of a form. Its place in the table is its own, shown or not. */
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

export const isValid = ({ type = InputType.TEXT }: Pick<InputField<string>, 'type'>, text: string) =>
  checks[type](text);

/** The shown texts that fail their check, though no field was left since they were typed. */
export const getInvalidFieldIds = <Id extends string, Place extends string>(
  fields: readonly FieldDescriptor<Id, Place>[],
  values: FormValueMap<Id>,
) =>
  fields.flatMap((field) => {
    if (field.fieldType !== 'inputField' || field.isHidden || field.allowInvalid) return [];
    const text = values[field.id];
    return text && !isValid(field, text) ? [field.id] : [];
  });
