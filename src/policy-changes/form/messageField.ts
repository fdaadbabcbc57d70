import type { FieldDescriptor } from './fields';

/** What the customer adds in his own words. */
export const messageField = (placeholder: string): FieldDescriptor<'message', never> => ({
  fieldType: 'inputField',
  id: 'message',
  placeholder,
  multiline: true,
});
