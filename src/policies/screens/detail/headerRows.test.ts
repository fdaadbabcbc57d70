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
  ['shows the date of its button', { ...idle, data: button }, false, '20/04/2026', false],
  ['shows its own date without a button', idle, false, '01/05/2026', false],
  ['shows its own date while its button loads', loading, false, '01/05/2026', true],
  ['shows no date if its button failed to load', failed, false, 'n/d', false],
  ['shows that the date is loading during a refresh', { ...idle, data: button }, true, '20/04/2026', true],
])('the expiry of a policy %s', (_, state, isRefreshing, value, isLoading) => {
  const [, expiry] = getHeaderRows(carsOf(), { button: state, isRefreshing });
  expect(expiry).toMatchObject({ value, loading: isLoading });
});
