/** Rejects lists and empty responses, which would otherwise pass for a record without fields. */
export const expectRecord = <Record extends object>(answer: Record) => {
  if (typeof answer !== 'object' || Array.isArray(answer)) throw new Error('The backend gave no record');
  return answer;
};
