/** Data matrix codes of both companies contain this marker. */
const MARKER = '#CV#';

export const isDataMatrix = (text: string) => text.includes(MARKER);

/** Reads the policy number from the code printed on a policy document. */
export const getInsuranceFromDataMatrix = (scanned: string) => {
  const code = scanned.replace(MARKER, '');
  const part = (start: number, length: number) => code.slice(start, start + length).trim();
  const [branch, agency, number] = [part(25, 4), part(29, 2), part(31, 9)];
  return agency === '01' ? `${branch}/${number}` : `${branch}/${agency}/${number}`;
};
