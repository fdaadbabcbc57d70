import type { FieldDescriptor } from './fields';

/** Free text for the agency. */
export const messageField = (placeholder: string): FieldDescriptor<'message', never> => ({
  fieldType: 'inputField',
  id: 'message',
  placeholder,
  multiline: true,
});
