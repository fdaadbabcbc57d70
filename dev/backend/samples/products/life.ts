/*
 * Defines the savings and pension products, which share a base of common fields and then override
 * or extend it. Helpers build the nested lists of values and the fields that vary with a pension's
 * contract. Card fields, detail fields and their additional information are kept apart because
 * lists and details of policies contain different ones. Dates are computed relative to the current
 * day when the module loads.
 */
import type { FundRecord } from '@/policies/model/detail/detailRecord';
import type { PensionRecord } from '@/policies/model/pension/pensionRecord';
import { isoDateIn } from '../days';
import type { Product } from './product';

/**
 * Turns each label and amount into a record, in the order in which they are written. Amounts are
 * passed on as text, so callers must write them in the format "12.450,75".
 */
const values = (amounts: Record<string, string>) => ({
  CalcoloValori: {
    ListaValori: Object.entries(amounts).map(([EtichettaImporto, Importo]) => ({
      EtichettaImporto,
      Importo,
    })),
  },
});

/**
 * The two funds' percentages add up to 100 and their values to the surrender value of `savings`:
 * 7470.45 + 4980.30 = 12450.75. Change these amounts together.
 */
const prudent: FundRecord = {
  CodiceFondo: '816',
  DescrizioneFondo: 'LINEA PRUDENTE',
  Percentuale: '60',
  Quote: '712.331',
  ValoreUnitario: '10.487',
  Controvalore: '7470.45',
};

/**
 * `Quote` and `ValoreUnitario` are "-1" here, while `Controvalore` still has an amount.
 */
const balanced: FundRecord = {
  CodiceFondo: '836',
  DescrizioneFondo: 'LINEA BILANCIATA',
  Percentuale: '40',
  Quote: '-1',
  ValoreUnitario: '-1',
  Controvalore: '4980.30',
};

/**
 * Without `as const`, `sector` would widen to `string` and the products below would no longer
 * satisfy `Product`. Products that spread this must put their own durations after it, as the
 * pensions do.
 */
const life = { sector: 'V' as const, goods: [], expiresInDays: 3000, lastsDays: 4500 };

/**
 * The same amount is written "12450.75" in `cardInfo` and "12.450,75" in the detail, so both
 * formats need to stay. Only `savings` has tariffs that differ from its codes: company "1" has
 * "C50A1" rather than "C50A".
 */
const savings = {
  savings: {
    ...life,
    codes: { '1': 'C50A', '3': '006A' },
    tariffs: { '1': 'C50A1', '3': '006A1' },
    name: 'Domani Sicuro',
    label: 'Per il risparmio',
    card: { CumuloPremi: 12000 },
    cardInfo: { valoreRiscatto: '12450.75' },
    detail: {
      ...values({
        'Cumulo Premi Versati': '12.000,00',
        'Valore Riscatto': '12.450,75',
        'VALORE CASO MORTE': '13.100,00',
      }),
      Fondi: { Fondi: [prudent, balanced] },
    },
  },
  /** Invested in a separately managed account, without a surrender value yet. */
  investment: {
    ...life,
    codes: { '1': 'C61', '3': '061' },
    name: 'Crescita Costante',
    label: "Per il risparmio e l'investimento",
    card: { CumuloPremi: 2500 },
    detail: values({ 'Valore Riscatto': '0,00', 'VALORE CASO MORTE': '2.500,00' }),
  },
  cashAccount: {
    ...life,
    codes: { '1': 'C70', '3': '070' },
    name: 'Conto Polizza',
    label: 'Per il risparmio',
    card: { CumuloPremi: 8000 },
    cardInfo: { valoreRiscatto: '8120.4' },
    detail: values({ 'Valore Riscatto': '8.120,40' }),
    detailInfo: {
      contoPolizzaCash: 'true',
      capitaleDisponibile: '8.120,40',
      tipoPagamento: 'Bonifico',
      codiceTipoPagamento: '02',
      iban: 'IT60X0542811101000000123456',
      intestatario: 'Conto del cliente',
      statoPiano: 'Attivo',
      codiceStato: 'A',
      codiceFrazionamento: 'Semestrale',
    },
  },
} satisfies Record<string, Product>;

/**
 * The last payment has no due date. The two advances are 30% and 75% of `ImportoMaturato`: 8942.16
 * gives 2682.65 and 6706.62 after rounding. All pension products share this record.
 */
const pensionRecord: PensionRecord = {
  PremiPagati: [
    { DataScadenzaRata: isoDateIn(-20), ImportoLordo: '150,00' },
    { DataScadenzaRata: isoDateIn(-385), ImportoLordo: '1.800,00' },
    { ImportoLordo: '50,00' },
  ],
  DescrizioneTipoAdesione: 'Individuale',
  ImportoMaturato: '8.942,16',
  ImportoLordo: '8.600,00',
  ImportoAnticipazioni30: '2.682,65',
  ImportoAnticipazioni75: '6.706,62',
  ImportoPremioSuBaseAnnua: '1.800,00',
  DicituraErediDesignati: 'Eredi legittimi',
  DataIscrizioneFondoPensione: isoDateIn(-1500),
  ProfiloDiInvestimentoProgrammato: '1',
  StatoAnagraficaContraente: 'Attivo',
  PresenteCoperturaComplementare: 'Sì',
  DataPrimaAdesionePrevidenzaComplemetare: isoDateIn(-2900),
  DescrizioneTipologiaComplementare: 'Invalidità',
};

/** The contract's code identifies the fund's product. */
const pensionOf = (contract: string) => ({
  ...life,
  expiresInDays: 9000,
  lastsDays: 10500,
  label: 'Per la previdenza complementare',
  card: { CumuloPremi: 8600 },
  cardInfo: { codicetipoContratto: contract },
  detail: {
    ...values({ 'Cumulo Premi Versati': '8.600,00' }),
    PrevidenzaComplementare: pensionRecord,
    Fondi: { Fondi: [prudent, balanced] },
  },
  detailInfo: { tipoContrattoVitaPip: contract, numerorichiesteQuestionarioIorp: '1' },
});

/**
 * Each product passes its contract code to the helper, which writes it to both the card's and the
 * detail's information. This code differs from the product codes: `pension` has contract "04" but
 * code "04R".
 */
const pensions = {
  pension: { ...pensionOf('04'), codes: { '1': '04R', '3': '04R' }, name: 'Pensione Attiva' },
  taxPension: { ...pensionOf('04T'), codes: { '1': '04T', '3': '04T' }, name: 'Pensione Attiva Fiscale' },
  openPension: { ...pensionOf('06'), codes: { '1': '06', '3': '06' }, name: 'Fondo Aperto' },
  /** Managed by another company when Lusenta sells it. */
  managedPension: { ...pensionOf('07'), codes: { '1': '071P', '3': 'ICLPIP' }, name: 'Pensione Delegata' },
} satisfies Record<string, Product>;

export const lifeProducts = { ...savings, ...pensions };
