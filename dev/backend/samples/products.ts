import type { Company } from '../people';

interface Product {
  /** Codes decide in the app what a policy can do; each company has its own. */
  codes: Record<Company, string>;
  name: string;
  /** The line of products, which gives a policy its tab and its picture. */
  label: string;
  sector: 'A' | 'R' | 'V';
  expiresInDays: number;
  premium?: number;
  /** What is insured, under the names of the backend. */
  insured?: Record<string, string | number>;
  info?: Record<string, string>;
  /** What the customer is to do next. */
  button?: string;
}

export const products = {
  car: {
    codes: { '1': '936C', '3': '200936' },
    name: 'Guida Serena',
    label: "Per l'auto",
    sector: 'R',
    expiresInDays: 30,
    premium: 486.5,
    insured: { Targa: 'GA123BC', Marca: 'FIAT', Modello: 'PANDA', CodiceSettoreAuto: '01' },
    button: 'BTT_RINNOVO',
  },
  home: {
    codes: { '1': '25', '3': '200156' },
    name: 'Casa Protetta',
    label: 'Per la casa',
    sector: 'R',
    expiresInDays: 200,
    premium: 212.4,
    insured: { Indirizzo: 'VIA DEI TIGLI 8', CodiceLumo: '10415' },
    button: 'BTT_PAGA_RATA',
  },
  health: {
    codes: { '1': '174', '3': '200174' },
    name: 'Salute Piena',
    label: 'Per la persona e la famiglia',
    sector: 'R',
    expiresInDays: 120,
    premium: 640,
  },
  travel: {
    codes: { '1': '20', '3': '20' },
    name: 'Valigia Pronta',
    label: 'Per i viaggi',
    sector: 'R',
    expiresInDays: 12,
    premium: 58,
  },
  savings: {
    codes: { '1': 'C50A', '3': '006A' },
    name: 'Domani Sicuro',
    label: 'Per il risparmio',
    sector: 'V',
    expiresInDays: 3000,
    insured: { CumuloPremi: 12000 },
    info: { valoreRiscatto: '12450.75' },
  },
  pension: {
    codes: { '1': '04R', '3': '04R' },
    name: 'Pensione Attiva',
    label: 'Per la previdenza complementare',
    sector: 'V',
    expiresInDays: 9000,
    insured: { CumuloPremi: 8600 },
    info: { codicetipoContratto: '04' },
  },
  business: {
    codes: { '1': '128B', '3': '200128' },
    name: 'Impresa Tranquilla',
    label: "Per l'impresa",
    sector: 'R',
    expiresInDays: 75,
    premium: 1850,
    insured: { Indirizzo: 'VIALE FULVIO TESTI 210' },
    button: 'BTT_CHIEDI_RINNOVO',
  },
} satisfies Record<string, Product>;

export type ProductName = keyof typeof products;

export const productOf = (name: ProductName): Product => products[name];
