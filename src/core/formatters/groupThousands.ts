/** Puts the mark between the thousands of every run of digits. */
export const groupThousands = (text: string, mark: string) =>
  text.replace(/\d+/g, (digits) => digits.replace(/\B(?=(\d{3})+$)/g, mark));
