import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import { getLists } from './getLists';
import type { Policy } from './rows';

const bare: Policy = {
  type: InsuranceTypes.auto,
  number: '1/2',
  formattedExpiredDate: '01/05/2026',
  productName: 'Serena',
  addresses: [],
  pendingPaymentsInfo: [],
  annualPrize: '100',
};

const rowsOf = (rows: { label: string; value?: string; values?: string[] }[]) =>
  rows.map(({ label, value, values }) => `${label} ${value ?? values?.join(' + ')}`);

/** Returns the header, the card with its title, and the amount if it isn't the premium. */
const show = (policy: Partial<Policy>) => {
  const { headerList, titlePrize, cardList, annualPrize } = getLists({ ...bare, ...policy });
  return [rowsOf(headerList), [titlePrize, ...rowsOf(cardList)], annualPrize];
};

const NUMBER = 'Numero polizza: 1/2';
const EXPIRY = 'Data scadenza: 01/05/2026';
const LAST = 'Ultimo premio pagato';

const surrender = { label: 'Valore di riscatto lordo', value: '1.000,00 €' };
const nothing = { ...surrender, value: '0,00 €' };
const total = { label: 'Totale Premi', value: '900,00 €' };
const death = { label: 'Valore caso morte', value: '2.000,00 €' };

const { auto, travel, home, business, saves, saveLife, other } = InsuranceTypes;

test.each<[string, Partial<Policy>, ReturnType<typeof show>]>([
  [
    'two cars, paid monthly',
    {
      type: auto,
      plates: ['GA1', 'GA2'],
      models: ['PANDA', ''],
      fraction: 'Mensile',
      pendingPaymentsInfo: [{ label: 'Da pagare', value: '01/02/2026' }],
    },
    [
      [NUMBER, EXPIRY, 'Targa: GA1', 'Modello: PANDA', 'Targa: GA2'],
      [LAST, 'Frazionamento Mensile', '   ', 'Da pagare 01/02/2026'],
      undefined,
    ],
  ],
  ['a journey', { type: travel }, [['Nome prodotto: Serena', NUMBER], [LAST], undefined]],
  ['a home without an address', { type: home }, [[NUMBER, EXPIRY], [LAST], undefined]],
  [
    'a home with an empty address',
    { type: home, addresses: [''] },
    [[NUMBER, EXPIRY, 'Indirizzi: '], [LAST], undefined],
  ],
  [
    'a business',
    { type: business, address: 'Via Roma' },
    [[NUMBER, EXPIRY, 'Indirizzo: Via Roma'], [LAST], undefined],
  ],
  [
    'a business with a value',
    { type: business, valuesSaves: [total] },
    [[NUMBER, EXPIRY], ['Totale Premi', 'Totale Premi 900,00 €'], '900,00 €'],
  ],
  [
    'savings',
    { type: saves, valuesSaves: [total, surrender, death] },
    [
      ['Nome prodotto: Serena', 'Numero polizza:  1/2', EXPIRY],
      [surrender.label, 'Totale Premi 900,00 €', 'Valore caso morte 2.000,00 €'],
      '1.000,00 €',
    ],
  ],
  [
    'savings worth nothing yet, without a readable end',
    { type: saves, formattedExpiredDate: 'Invalid date', valuesSaves: [nothing, total, death] },
    [
      ['Nome prodotto: Serena', 'Numero polizza:  1/2'],
      [death.label, 'Valore di riscatto lordo 0,00 €', 'Totale Premi 900,00 €'],
      '2.000,00 €',
    ],
  ],
  [
    'a pension of unknown worth',
    { type: saveLife, iorpProduct: '04R' },
    [['Nome prodotto: Serena', 'Numero polizza:  1/2'], ['Dati non disponibili'], ''],
  ],
  [
    'anything else',
    { type: other, plates: ['GA1', 'GA2'], models: ['', ''], valuesSaves: [total] },
    [[NUMBER, EXPIRY, 'Targa: GA1 + GA2', 'Modello:  + '], ['Premio'], '100'],
  ],
  [
    'anything else without a premium',
    { type: other, annualPrize: '', valuesSaves: [total, death] },
    [[NUMBER, EXPIRY], ['Totale Premi', 'Valore caso morte 2.000,00 €'], '900,00 €'],
  ],
])('the top of the detail page shows the data of %s', (_, policy, shown) => {
  expect(show(policy)).toEqual(shown);
});
