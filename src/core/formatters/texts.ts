const withCapital = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

export const capitalizeFirstLetter = (value: unknown) =>
  typeof value === 'string' ? withCapital(value.toLowerCase()) : '';

export const capitalizeEveryFirstLetter = (text: string) =>
  text.toLowerCase().split(' ').map(withCapital).join(' ');

const units = ['Bytes', 'KB', 'MB', 'GB', 'TB', 'PB', 'EB', 'ZB', 'YB'];

export const formatBytes = (size: number, decimals = 2) => {
  const power = size > 0 ? Math.floor(Math.log2(size) / 10) : 0;
  const amount = Number((size / 1024 ** power).toFixed(Math.max(decimals, 0)));
  return `${amount} ${units[power]}`;
};

/** Also removes invisible marks: phone numbers from an iPhone's contacts are enclosed in them. */
export const withoutBlanks = (text: string) => text.replace(/[\s\p{Cf}]/gu, '');

export const cleanTypedPlate = (typed: string) => withoutBlanks(typed).toUpperCase();

/** Cleans a typed or pasted code. The field needs no `maxLength`: it would count the blank of "123 456". */
export const cleanTypedCode = (typed: string, maxLength: number) => withoutBlanks(typed).slice(0, maxLength);
