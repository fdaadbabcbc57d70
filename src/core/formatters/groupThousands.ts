/** Separates the thousands of every number in the text. */
export const groupThousands = (text: string, mark: string) =>
  text.replace(/\d+/g, (digits) => digits.replace(/\B(?=(\d{3})+$)/g, mark));
