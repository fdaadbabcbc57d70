/*
 * Builds a fixed history of payments and withdrawals, each wrapped in an entry for its year. The
 * dates are computed once, when the module loads.
 */
import { amountText } from '../amounts';
import { isoDateIn, displayDateIn } from '../days';

/**
 * Relies on ISO dates starting with a year of four digits.
 */
const yearOf = (days: number) => isoDateIn(days).slice(0, 4);

/**
 * Years aren't merged: the payments of today and 60 days ago usually give two entries with the
 * same Anno. The status comes before the type, so the initial payment passes undefined to reach
 * the last parameter.
 */
const payment = (
  days: number,
  euros: number,
  StatoPagamento?: string,
  TipoPagamento = 'Versamento aggiuntivo',
) => ({
  Anno: yearOf(days),
  PagamentiAnnuali: {
    Pagamento: [
      {
        Importo: amountText(euros),
        DataPagamento: isoDateIn(days),
        TipoPagamento,
        StatoPagamento,
      },
    ],
  },
});

const redemption = (days: number, euros: number) => ({
  Anno: yearOf(days),
  RiscattiAnnuali: {
    LiquidazionePolizza: [
      {
        Importo: amountText(euros),
        DataEmissione: displayDateIn(days),
        EtichettaLiquidazione: 'Riscatto parziale',
      },
    ],
  },
});

/** Payments into a savings policy, and withdrawals. */
export const movements = {
  DatiTransazionePolizza: {
    Pagamenti: {
      PolizzaAnnoPagamenti: [
        payment(-1200, 6000, undefined, 'VERSAMENTO INIZIALE'),
        payment(-820, 3000, 'PAGATO'),
        payment(-455, 3000, 'PAGATO'),
        payment(-60, 500, 'DA PAGARE'),
        // The current year can be chosen from its first day on.
        payment(0, 250, 'IN LAVORAZIONE'),
      ],
    },
    Riscatti: { PolizzaAnnoLiquidazioni: [redemption(-400, 1250.5)] },
  },
};
