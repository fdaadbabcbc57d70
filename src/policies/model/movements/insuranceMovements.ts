import { showAmount, type Amount } from '@/core/formatters/readAmounts';
import type { PaymentRecord } from '../detail/detailRecord';
import { compareDays, getCreationDate } from '../rules/days';

export const Movements = { payments: 'PAYMENTS', redemptions: 'REDEMPTIONS' } as const;

export const MovementStatus = { paied: 'PAGATO', toPay: 'DA PAGARE' } as const;

interface RedemptionRecord {
  Importo?: Amount;
  DataEmissione?: string;
  EtichettaLiquidazione?: string;
}

export interface MovementsRecord {
  DatiTransazionePolizza: {
    Pagamenti?: {
      PolizzaAnnoPagamenti?: { Anno: string; PagamentiAnnuali?: { Pagamento?: PaymentRecord[] } }[];
    };
    Riscatti?: {
      PolizzaAnnoLiquidazioni?: {
        Anno: string;
        RiscattiAnnuali?: { LiquidazionePolizza?: RedemptionRecord[] };
      }[];
    };
  };
}

export interface Movement {
  /** "DD/MM/YYYY" */
  paymentDate: string;
  amount: string;
  typology?: string;
  movementType: (typeof Movements)[keyof typeof Movements];
  /** Only payments have a status. The backend may send others than `MovementStatus`. */
  status?: string;
}

type MovementsByYear = Record<string, Movement[]>;

const readPayment = (record: PaymentRecord): Movement => ({
  paymentDate: getCreationDate(record.DataPagamento),
  amount: showAmount(record.Importo),
  typology: record.TipoPagamento,
  movementType: Movements.payments,
  status: record.StatoPagamento,
});

const readRedemption = (record: RedemptionRecord): Movement => ({
  paymentDate: getCreationDate(record.DataEmissione),
  amount: showAmount(record.Importo),
  typology: record.EtichettaLiquidazione,
  movementType: Movements.redemptions,
});

/** The same year may occur several times. Integer keys of an object are always in ascending order. */
const groupByYear = (years: [year: string, movements: Movement[]][]) =>
  years.reduce<MovementsByYear>(
    (groups, [year, movements]) => ({ ...groups, [year]: [...(groups[year] ?? []), ...movements] }),
    {},
  );

const readMovements = ({ DatiTransazionePolizza: { Pagamenti, Riscatti } }: MovementsRecord) => {
  const payments = groupByYear(
    (Pagamenti?.PolizzaAnnoPagamenti ?? []).map(({ Anno, PagamentiAnnuali }) => [
      Anno,
      (PagamentiAnnuali?.Pagamento ?? []).map(readPayment),
    ]),
  );
  const redemptions = groupByYear(
    (Riscatti?.PolizzaAnnoLiquidazioni ?? []).map(({ Anno, RiscattiAnnuali }) => [
      Anno,
      (RiscattiAnnuali?.LiquidazionePolizza ?? []).map(readRedemption),
    ]),
  );
  const movements = groupByYear([...Object.entries(payments), ...Object.entries(redemptions)]);
  Object.values(movements).forEach((year) => year.sort((a, b) => compareDays(b.paymentDate, a.paymentDate)));
  return { payments, redemptions, movements };
};

/** Payments into a savings policy and redemptions from it, by year. */
export interface InsuranceMovementsModel {
  payments: MovementsByYear;
  redemptions: MovementsByYear;
  /** Payments and redemptions together, the latest first. */
  movements: MovementsByYear;
}

export class InsuranceMovementsModel {
  constructor(record: MovementsRecord) {
    Object.assign(this, readMovements(record));
  }
}
