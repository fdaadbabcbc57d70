/**
 * Typed line breaks and quotes would reach the agency as "\n" and "\". Only the line break at the end of the note about
 * injured people stays.
 */
const cleanText = (_: string, value: unknown) =>
  typeof value === 'string' ? value.replace(/\r?\n(?!$)/g, ' ').replace(/"/g, '') : value;

/** Formats a record for the message: "name:value,name:value". */
export const flatten = (record: object) => JSON.stringify(record, cleanText).replace(/[{}"]/g, '');
