import { useState } from 'react';
import { useSharedFiles } from './useSharedFiles';
import type { FormValueMap } from './values';

export interface ChangeRules<Id extends string, FileField extends string> {
  initial?: FormValueMap<Id>;
  /** What hangs on a value: gets the form with the new one and as it was, and tells how it goes on. */
  deriveValues?: { [Name in Id]?: (next: FormValueMap<Id>, before: FormValueMap<Id>) => FormValueMap<Id> };
  /** The places whose files go with a new value. */
  filesToRemove?: {
    [Name in Id]?: (next: FormValueMap<Id>, before: FormValueMap<Id>) => readonly FileField[];
  };
}

/** What a customer has entered in a form that changes a policy. `Place` are those where it takes files. */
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
    /** Those that were refused when they were left. */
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
      setInvalidFields((known) => [...known.filter((other) => other !== id), ...(isValid ? [] : [id])]),
  };
};

export type ChangeForm<Id extends string, FileField extends string> = ReturnType<
  typeof useChangeForm<Id, FileField>
>;
