import { useState } from 'react';
import type { RequestType } from '@/core/kinds/requestTypes';
import { inputsOf } from './inputs';

interface Form {
  title?: string;
  description?: string;
}

/** Values of the request form, and whether they are complete for this type. */
export const useRequestsFactory = (type: RequestType) => {
  const [form, setForm] = useState<Form>({});
  const inputs = inputsOf(type);

  return {
    form,
    inputs,
    isFilledIn: Boolean((form.title || !inputs.title) && (form.description || inputs.isTextOptional)),
    onInputValueChange: (input: keyof Form, text: string) => setForm((last) => ({ ...last, [input]: text })),
  };
};
