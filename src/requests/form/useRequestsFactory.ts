import { useState } from 'react';
import type { RequestType } from '@/core/kinds/requestTypes';
import { inputsOf } from './inputs';

interface Form {
  title?: string;
  description?: string;
}

/** What the customer words, and whether it is enough for a request of this type. */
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
