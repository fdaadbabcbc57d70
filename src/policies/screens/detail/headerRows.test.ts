import { failed, idle, loading, type LoadState } from '@/core/loadState';
import { InsuranceButtonModel } from '@/policies/model/cards/insuranceButton';
import { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import { getHeaderRows, getVehicleRows } from './headerRows';

const carsOf = (...plates: string[]) =>
  new InsuranceDetailModel(
    {
      NumeroPolizza: '1',
      EtichettaWeb: "Per l'auto",
      DataScadenzaPolizza: '2026-05-01T00:00:00',
      BeniAssicurati: {
        ListaBeni: plates.map((plate) => ({ MarcaModelloOTarga: `FIAT PANDA, ${plate}`, RamiGaranzie: [] })),
      },
      Pagamenti: { ListaPagamenti: [] },
      Anagrafica: { ListaValori: [] },
    },
    true,
    'key',
  );

const loadedExpiry = { button: idle, isRefreshing: false };

test.each([
  [[], ['1', '01/05/2026'], []],
  [['A'], ['1', '01/05/2026', 'A', 'FIAT PANDA'], []],
  [[''], ['1', '01/05/2026', 'FIAT PANDA'], []],
  [
    ['A', 'B', 'C'],
    ['1', '01/05/2026'],
    ['A', 'FIAT PANDA', 'B', 'FIAT PANDA', 'C', 'FIAT PANDA'],
  ],
])("the cars %j are listed below the policy's name, or in a separate box", (plates, rows, vehicles) => {
  const policy = carsOf(...plates);
  expect(getHeaderRows(policy, loadedExpiry).map(({ value }) => value)).toEqual(rows);
  expect(getVehicleRows(policy).map(({ value }) => value)).toEqual(vehicles);
});

const button = new InsuranceButtonModel({
  ChiavePolizza: 'key',
  Tipo: 'BTT_PAGA_RATA',
  InfoAddizionali: [{ Chiave: 'dataScadenzaQuota', Valore: '20/04/2026' }],
});

test.each<[string, LoadState<InsuranceButtonModel>, boolean, string, boolean]>([
  ['has a button', { ...idle, data: button }, false, '20/04/2026', false],
  ['has none', idle, false, '01/05/2026', false],
  ['waits for its button', loading, false, '01/05/2026', true],
  ['has lost its button', failed, false, 'n/d', false],
  ['is being refreshed', { ...idle, data: button }, true, '20/04/2026', true],
])('a policy that %s shows its expiry date', (_, state, isRefreshing, value, isLoading) => {
  const [, expiry] = getHeaderRows(carsOf(), { button: state, isRefreshing });
  expect(expiry).toMatchObject({ value, loading: isLoading });
});
