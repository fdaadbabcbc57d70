import { useState } from 'react';
import { useSharedFiles } from './useSharedFiles';
import type { FormValueMap } from './values';

export interface ChangeRules<Id extends string, Place extends string> {
  initial?: FormValueMap<Id>;
  /** What hangs on a value: gets the form with the new one and as it was, and tells how it goes on. */
  follow?: { [Name in Id]?: (next: FormValueMap<Id>, before: FormValueMap<Id>) => FormValueMap<Id> };
  /** The places whose files go with a new value. */
  remove?: { [Name in Id]?: (next: FormValueMap<Id>, before: FormValueMap<Id>) => readonly Place[] };
}

/** What a customer has entered in a form that changes a policy. `Place` are those where it takes files. */
export const useChangeForm = <Id extends string, Place extends string = never>({
  initial = {},
  follow,
  remove,
}: ChangeRules<Id, Place> = {}) => {
  const [values, setValues] = useState(initial);
  const [invalidFields, setInvalidFields] = useState<readonly Id[]>([]);
  const upload = useSharedFiles<Place>();

  return {
    values,
    upload,
    /** Those that were refused when they were left. */
    invalidFields,

    onFieldValueChange: (id: Id, value: string) => {
      const places = remove?.[id]?.({ ...values, [id]: value }, values) ?? [];
      places.flatMap(upload.filesOf).forEach(({ name }) => upload.removeFile(name));
      setValues((before) => {
        const next = { ...before, [id]: value };
        return follow?.[id]?.(next, before) ?? next;
      });
    },

    onFieldValueError: (id: Id, isValid: boolean) =>
      setInvalidFields((known) => [...known.filter((other) => other !== id), ...(isValid ? [] : [id])]),
  };
};

export type ChangeForm<Id extends string, Place extends string> = ReturnType<typeof useChangeForm<Id, Place>>;
