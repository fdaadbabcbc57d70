import { clock } from '@/core/clock';
import { mockDevice } from '@/platform/testing';
import { fromQrCodeToAgentSerialNumber, isValidAgentSerialNumber, isValidLoginField } from './agents';
import { isValidEmail, isValidPhoneNumber, readStoredPhone } from './contacts';
import {
  isTextWithoutQuotes,
  isValidCapValue,
  isValidImportValue,
  isValidLicensePlate,
  isValidName,
} from './fields';
import {
  isFiscalCode,
  isOver18fromFiscalCode,
  isValidFiscalCodeOrVar,
  isValidFiscalCodeOrVarReg,
} from './fiscalCode';
import { isValidIBANValue } from './iban';

const cvn = (text: string) => isValidAgentSerialNumber(text, false);
const lsn = (text: string) => isValidAgentSerialNumber(text, true);
const withZero = (text: string) => isValidImportValue(text, true);

const cases: [(text: string) => boolean, { passes: string[]; fails: string[] }][] = [
  [
    isValidEmail,
    {
      passes: ['anna.rossi+app@posta.esempio.it', 'a@[127.0.0.1]', '"anna rossi"@esempio.it'],
      fails: [
        '.a@esempio.it',
        'a..b@esempio.it',
        'a@esempio',
        'a@esempio.i',
        'a@esempio.it ',
        'a b@esempio.it',
        '',
      ],
    },
  ],
  [
    isValidPhoneNumber,
    {
      passes: ['3331234567', '+39 3331234567', '+39.061234567', '+393331234567'],
      fails: ['333 1234567', '33312345', '33312345678', '+039 3331234567'],
    },
  ],
  [
    isFiscalCode,
    {
      passes: [
        'RSSMRA84B29H501X',
        'rssmra84b29h501x',
        'RSSMRALLB69H501X',
        'FOXMRA85T71Z404X',
        'RSSMRAURAQMHRLMX',
      ],
      fails: [
        'RSSMRA85B29H501X',
        'RSSMRA84B30H501X',
        'RSSMRA85D31H501X',
        'RSSMRA85A00H501X',
        'RSSMRA85A40H501X',
        'RSSMRA85A72H501X',
        'RSSMRA85A01H000X',
        'RSSMRA85A01HLL0X',
        'RSSMRA85A01Z0L4X',
        'RSSMRA85A01N501X',
        'AABMRA85A01H501X',
        'RSSMRA85A01H501X ',
      ],
    },
  ],
  [
    isValidFiscalCodeOrVar,
    { passes: ['12345678901', 'RSSMRA85B30N000X'], fails: ['1234567890', 'RSSMRA85F01H501X'] },
  ],
  [cvn, { passes: ['A112345'], fails: ['A11234', 'A112-45', 'a112345', 'A312345'] }],
  [lsn, { passes: ['A3', 'AK123456789'], fails: ['A112345', 'A1', 'A3-1'] }],
  [isValidLicensePlate, { passes: ['AB123CD'], fails: ['ab123cd', 'AB 123CD', 'ABCDEFG', '1234567'] }],
  [
    isValidIBANValue,
    {
      passes: [
        'IT99X0542811101000000123456',
        'GE99N0000000000000000',
        'GE99NB0000000000000000',
        'BE00000000000000',
      ],
      fails: [
        'IT60 X054 2811 1010 0000 0123 456',
        'it60x0542811101000000123456',
        'IT60X054281110100000012345',
        'US60123',
      ],
    },
  ],
  [
    isValidImportValue,
    { passes: ['1', '1200.50'], fails: ['0', '0.50', '012', '1.5', '1,50', '1.200', '1.200.50', ''] },
  ],
  [withZero, { passes: ['0', '0.00', '012'], fails: ['0,00', '.50'] }],
  [
    isValidName,
    {
      passes: [
        'Nicolò De Rossi',
        "D'Angelo",
        'D’Angelo',
        'Anna-Maria',
        'Muñoz Großø',
        'Şahin Dvořák',
        'Nguyễn',
        'Calì',
        'Calì'.normalize('NFD'),
      ],
      fails: ['Anna 2', 'Anna × Ugo', 'Анна', "'", ' ', ''],
    },
  ],
  [isValidCapValue, { passes: ['00100', ''], fails: ['001000', '0010A'] }],
  [isTextWithoutQuotes, { passes: ['Via Roma, 1'], fails: ['dell’Arte', "dell'Arte", '“Arte”'] }],
];

test.each(cases.map(([validator, texts]) => ({ name: validator.name, validator, ...texts })))(
  '$name accepts valid texts only',
  ({ validator, passes, fails }) => {
    expect(passes.filter((text) => !validator(text))).toEqual([]);
    expect(fails.filter((text) => validator(text))).toEqual([]);
  },
);

test("only an agent of the build's company may type a serial number for a login or a fiscal code", () => {
  const judge = (text: string) => [isValidLoginField(text), isValidFiscalCodeOrVarReg(text)];
  mockDevice({ company: '3' });
  expect([judge('A3'), judge('A112345')]).toEqual([
    [true, true],
    [false, false],
  ]);
  mockDevice({ company: '1' });
  expect([judge('A3'), judge('A112345')]).toEqual([
    [false, false],
    [true, true],
  ]);
  expect(fromQrCodeToAgentSerialNumber('MB###A1-1234*5', 'MB###')).toBe('A112345');
});

test.each([
  ['not yet on the day before the 18th birthday', 'RSSMRA07L05H501X', '2025-07-04T23:59', false],
  ['from the 18th birthday', 'RSSMRA07L05H501X', '2025-07-05T00:00', true],
  ["yes, for a woman's code with letters instead of digits", 'RSSMRALTLQRH501X', '2025-07-05T00:00', true],
  ['no, if the year of birth reads as this year', 'RSSMRA25A01H501X', '2025-07-05T00:00', false],
  ['yes, if the year of birth would lie in the future', 'RSSMRA26A01H501X', '2025-07-05T00:00', true],
  ['no, without a code', '', '2025-07-05T00:00', false],
])('the fiscal code shows whether a customer is an adult: %s', (_, code, now, isOfAge) => {
  clock.now = () => new Date(now).getTime();
  expect(isOver18fromFiscalCode(code)).toBe(isOfAge);
});

test('a stored phone number is read however it was written down', () => {
  const stored = ['333/555 01.01', '+39 3335550101', '+39 333 555 0101', undefined];
  expect(stored.map(readStoredPhone)).toEqual(['3335550101', '+39 3335550101', '+393335550101', '']);
});
