import type { PaymentRecord } from '../detail/detailRecord';
import { InsuranceMovementsModel } from './insuranceMovements';

const paid = (DataPagamento: string, Importo = '1'): PaymentRecord => ({
  DataPagamento,
  Importo,
  StatoPagamento: 'PAGATO',
});

const payments = (Anno: string, ...Pagamento: PaymentRecord[]) => ({
  Anno,
  PagamentiAnnuali: { Pagamento },
});

const redeemed = (Anno: string, DataEmissione: string) => ({
  Anno,
  RiscattiAnnuali: { LiquidazionePolizza: [{ DataEmissione, Importo: '1.250,50' }] },
});

test('movements are grouped by year, the latest first', () => {
  const { movements, ...kinds } = new InsuranceMovementsModel({
    DatiTransazionePolizza: {
      Pagamenti: {
        PolizzaAnnoPagamenti: [
          payments('2023', paid('2023-03-10T00:00:00')),
          payments('2021', paid('01/02/2021')),
          payments('2023', paid('11/12/2023')),
        ],
      },
      Riscatti: { PolizzaAnnoLiquidazioni: [redeemed('2023', '15/06/2023'), redeemed('2022', '01/01/2022')] },
    },
  });
  const daysOf = (years: typeof movements) =>
    Object.entries(years).map(([year, list]) => [year, ...list.map(({ paymentDate }) => paymentDate)]);

  expect(daysOf(movements)).toEqual([
    ['2021', '01/02/2021'],
    ['2022', '01/01/2022'],
    ['2023', '11/12/2023', '15/06/2023', '10/03/2023'],
  ]);
  expect(daysOf(kinds.payments)).toEqual([
    ['2021', '01/02/2021'],
    ['2023', '10/03/2023', '11/12/2023'],
  ]);
  expect(kinds.redemptions[2022]).toEqual([
    { paymentDate: '01/01/2022', amount: '1.250,50 €', typology: undefined, movementType: 'REDEMPTIONS' },
  ]);
});

test.each([
  ['1.250,5', '1.250,50 €'],
  ['In lavorazione', 'In lavorazione'],
  ['', 'n/d'],
])('the amount "%s" is shown as "%s"', (Importo, shown) => {
  const { payments: years, redemptions } = new InsuranceMovementsModel({
    DatiTransazionePolizza: {
      Pagamenti: { PolizzaAnnoPagamenti: [payments('2023', paid('11/12/2023', Importo))] },
    },
  });
  expect(years[2023][0].amount).toBe(shown);
  expect(redemptions).toEqual({});
});
