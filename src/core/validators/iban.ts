/** Format after the country code: number of digits (d), capital letters (A), or letters and digits (c). */
const shapes = {
  'CR DE ME RS VA': '20d',
  'CZ ES SE SK TN': '22d',
  'DK FI FO GL SD': '16d',
  'AT BA EE LT XK': '18d',
  'AE IL TL': '21d',
  'LY PT ST': '23d',
  'IT SM': '2d1A10d12c',
  'HU PL': '26d',
  'AL CY': '10d16c',
  'CH LI': '7d12c',
  'FR MC': '12d11c2d',
  'GB IE': '2d4A14d',
  'KZ LU': '5d13c',
  'GI IQ': '2d4A15c',
  'PK RO': '2d4A16c',
  'PS QA': '2d4A21c',
  AD: '10d12c',
  AZ: '2d4A20c',
  BE: '14d',
  BG: '2d4A6d8c',
  BH: '2d4A14c',
  BR: '25d1A1c',
  BY: '2d4c4d16c',
  DO: '2d4c20d',
  EG: '27d',
  GE: '2d2A16d|2d1A16d',
  GT: '2d24c',
  GR: '9d16c',
  HR: '19d',
  IS: '24d',
  JO: '2d4A4d18c',
  KW: '2d4A22c',
  LC: '2d4A24c',
  LB: '6d20c',
  LV: '2d4A13d',
  MD: '2d20c',
  MK: '5d10c2d',
  MR: '25d',
  MT: '2d4A5d18c',
  MU: '2d4A19d3A',
  NL: '2d4A10d',
  NO: '13d',
  SA: '4d18c',
  SC: '2d4A20d3A',
  SI: '17d',
  SV: '2d4A20d',
  TR: '8d16c',
  UA: '8d19c',
  VG: '2d4A16d',
};

const characters: Record<string, string> = { d: '\\d', A: '[A-Z]', c: '[A-Za-z\\d]' };

const toPattern = (shape: string) =>
  shape.replace(/(\d+)([dAc])/g, (_, count: string, kind: string) => `${characters[kind]}{${count}}`);

const countries = Object.entries(shapes).map(
  ([codes, shape]) => `(${codes.replaceAll(' ', '|')})(${toPattern(shape)})`,
);
const iban = new RegExp(`^(${countries.join('|')})$`);

/** Checks the format only, not the check digits. */
export const isValidIBANValue = (text: string) => iban.test(text);
