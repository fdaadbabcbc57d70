/** A record as bare text, in which only commas part the fields: "name:value,name:value". */
export const flatten = (record: object) => JSON.stringify(record).replace(/[{}"]/g, '');
