/** A list, or an empty answer, would pass for a record that holds nothing. */
export const expectRecord = <Record extends object>(answer: Record) => {
  if (typeof answer !== 'object' || Array.isArray(answer)) throw new Error('The backend gave no record');
  return answer;
};
