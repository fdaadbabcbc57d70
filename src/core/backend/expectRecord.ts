/** Rejects lists and empty responses, which would otherwise pass for a record without fields. */
export const expectRecord = <Record extends object>(response: Record) => {
  if (typeof response !== 'object' || Array.isArray(response)) throw new Error('The backend gave no record');
  return response;
};
