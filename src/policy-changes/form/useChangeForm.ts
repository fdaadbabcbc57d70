import { useState } from 'react';
import { useSharedFiles } from './useSharedFiles';
import type { FormValueMap } from './values';

export interface ChangeRules<Id extends string, FileField extends string> {
  initial?: FormValueMap<Id>;
  /**
   * Called when this field changes, with the new and the previous values. Returns the values with dependent
   * fields adjusted.
   */
  deriveValues?: { [Name in Id]?: (next: FormValueMap<Id>, before: FormValueMap<Id>) => FormValueMap<Id> };
  /** Called when this field changes. Returns the upload fields whose files are removed. */
  filesToRemove?: {
    [Name in Id]?: (next: FormValueMap<Id>, before: FormValueMap<Id>) => readonly FileField[];
  };
}

/**
 * State of a form that changes a policy: values, errors and files. `FileField` are the ids of its upload
 * fields.
 */
export const useChangeForm = <Id extends string, FileField extends string = never>({
  initial = {},
  deriveValues,
  filesToRemove,
}: ChangeRules<Id, FileField> = {}) => {
  const [values, setValues] = useState(initial);
  const [invalidFields, setInvalidFields] = useState<readonly Id[]>([]);
  const upload = useSharedFiles<FileField>();

  return {
    values,
    upload,
    /** Inputs whose validation failed on blur. */
    invalidFields,

    onFieldValueChange: (id: Id, value: string) => {
      const places = filesToRemove?.[id]?.({ ...values, [id]: value }, values) ?? [];
      places.flatMap(upload.filesOf).forEach(({ name }) => upload.removeFile(name));
      setValues((before) => {
        const next = { ...before, [id]: value };
        return deriveValues?.[id]?.(next, before) ?? next;
      });
    },

    onFieldValueError: (id: Id, isValid: boolean) =>
      setInvalidFields((invalidIds) => [
        ...invalidIds.filter((invalidId) => invalidId !== id),
        ...(isValid ? [] : [id]),
      ]),
  };
};

export type ChangeForm<Id extends string, FileField extends string> = ReturnType<
  typeof useChangeForm<Id, FileField>
>;
