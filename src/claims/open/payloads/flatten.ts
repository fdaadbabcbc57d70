/** Formats a record for the message: "name:value,name:value". */
export const flatten = (record: object) => JSON.stringify(record).replace(/[{}"]/g, '');
