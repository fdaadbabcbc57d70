/*
 * Builds the yearly history of a savings policy, wrapping each movement in an entry of its own
 * year. Entries aren't merged, so movements of the same year would repeat `Anno`.
 */
import { amountText } from './amounts';
import { inDays, shownInDays } from './days';

/**
 * Relies on dates that start with a four-digit year.
 */
const yearOf = (days: number) => inDays(days).slice(0, 4);

/**
 * Counts as paid unless a status is given.
 */
const payment = (days: number, euros: number, StatoPagamento = 'PAGATO') => ({
  Anno: yearOf(days),
  PagamentiAnnuali: {
    Pagamento: [
      {
        Importo: amountText(euros),
        DataPagamento: inDays(days),
        TipoPagamento: 'Versamento aggiuntivo',
        StatoPagamento,
      },
    ],
  },
});

/**
 * The amount becomes Italian text: 1250.5 is "1.250,50".
 */
const redemption = (days: number, euros: number) => ({
  Anno: yearOf(days),
  RiscattiAnnuali: {
    LiquidazionePolizza: [
      {
        Importo: amountText(euros),
        DataEmissione: shownInDays(days),
        EtichettaLiquidazione: 'Riscatto parziale',
      },
    ],
  },
});

/** What was paid into a savings policy, and out of it. */
export const movements = {
  DatiTransazionePolizza: {
    Pagamenti: {
      PolizzaAnnoPagamenti: [
        payment(-1200, 6000),
        payment(-820, 3000),
        payment(-455, 3000),
        payment(-60, 500, 'DA PAGARE'),
      ],
    },
    Riscatti: { PolizzaAnnoLiquidazioni: [redemption(-400, 1250.5)] },
  },
};
