import { act, screen } from '@testing-library/react';
import type { MockResponses, MockResponse } from '@/core/backend/testing';
import { navigateBack, navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { getOpenRoutes } from '@/core/navigation/testing';
import { advanceTimers } from '@/core/workers/testing';
import { renderHealthScreens, press } from '../testing';
import { BookingHistory } from './BookingHistory';
import { getBottomSectionInfoByType, isDone } from './cardInfo';
import { readBookingHistory } from './readBookingHistory';

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 4, 10, 23, 58) }));

const TODAY = '10/05/2026';

const record = (Id_richiesta: string, Stato_lavorazione: string, Data_presentazione?: string) => ({
  Id_richiesta,
  Stato_lavorazione,
  Data_presentazione,
  Data_richiesta: '01/05/2026',
  Prestazione: `Esame ${Id_richiesta}`,
  Sinistro: 'S1',
  Slot_prenotazione: ['lunedì', 'martedì'].map((Slot_disponibilita) => ({ Slot_disponibilita })),
});

test.each([
  ['RICHIESTA INVIATA', '11/05/2026', 'lunedì\nmartedì|No|01/05/2026|Richiesta inviata'],
  ['annullata', undefined, 'lunedì\nmartedì|No|01/05/2026|-'],
  ['Non autorizzato', '10/05/2026', 'S1|01/05/2026|Richiesta rifiutata'],
])('a request with status "%s", for the day %s, shows %s', (status, day, texts) => {
  const item = readBookingHistory(record('1', status, day));
  const { firstColumnInfo, secondColumnInfo } = getBottomSectionInfoByType(item, TODAY);
  expect([...firstColumnInfo, ...secondColumnInfo].map(({ value }) => value).join('|')).toBe(texts);
  expect(isDone(item, TODAY)).toBe(texts.startsWith('S1'));
});

const list = (...records: object[]) => ({ data: { Result: { Esito: 'Ok' }, Lista_richiesta: records } });
const files = (...types: string[]) => ({
  data: {
    Result: { Esito: 'Ok' },
    Lista_digitali: types.map((Tipologia) => ({ Tipologia, Contenuto_documento: 'Zm90bw==' })),
  },
});
const refused = { data: { Result: { Esito: 'Ko', DescrizioneErrore: 'Polizza sospesa' } } };

const open = async (
  ListaDirette: MockResponses[string],
  ListaDettaglioDirette: MockResponses[string] = files(),
) => {
  const health = renderHealthScreens(
    { ListaDirette, ListaDettaglioDirette },
    { BookingHistory, AssetReader: null },
  );
  act(() => navigateTo(Screens.booking, { insuranceId: 'all' }));
  await act(advanceTimers);
  await press('Le mie richieste');
  return health;
};

test('each request loads its own documents, which can be opened', async () => {
  const documents: Record<string, MockResponse> = {
    A: files('PRESA IN CARICO', 'LIQUIDAZIONE'),
    B: files('Presa in carico'),
    C: { status: 500 },
  };
  const { requestsTo, getBooking } = await open(
    list(
      record('A', 'RICHIESTA AUTORIZZATA'),
      record('B', 'NON AUTORIZZATO'),
      record('C', 'RICHIESTA INVIATA'),
      record('D', 'IN LAVORAZIONE'),
    ),
    ({ IdRichiesta }) => documents[String(IdRichiesta)],
  );
  expect(requestsTo('ListaDirette')).toMatchObject([
    { Polizza: 'all', CodiceFiscale: 'A', DataA: '10/05/2026' },
  ]);
  expect(requestsTo('ListaDettaglioDirette').map(({ IdRichiesta }) => IdRichiesta)).not.toContain('D');
  expect(getBooking().histories.map(({ loading }) => loading)).toEqual([false, false, false, false]);
  expect(screen.getByText('Documento di mancata presa in carico')).toBeTruthy();
  expect(screen.getByText('Prospetto liquidazione')).toBeTruthy();
  await press('Documento di presa in carico');
  expect(getOpenRoutes().at(-1)).toBe('AssetReader');
});

test.each([
  [
    'that the backend rejects stays open, without requests',
    refused,
    'Polizza sospesa',
    ['Home', 'Booking', 'BookingHistory'],
  ],
  ['that fails to load closes', { status: 500 }, /^Ops!/, ['Home', 'Booking']],
])('a list of requests %s', async (_, response, reason, routes) => {
  await open(response);
  expect(screen.getByText(reason)).toBeTruthy();
  await press('Ho capito');
  expect(getOpenRoutes()).toEqual(routes);
});

test('documents that arrive after the list has closed are ignored, and the next list gets its own', async () => {
  const late: ((reply: MockResponse) => void)[] = [];
  const { getBooking } = await open(
    list(record('A', 'RICHIESTA AUTORIZZATA')),
    () => new Promise((resolve) => late.push(resolve)),
  );
  act(() => navigateBack());
  await act(advanceTimers);
  expect(getBooking().histories).toEqual([]);

  await press('Le mie richieste');
  late[0](files('LIQUIDAZIONE'));
  await act(advanceTimers);
  expect(getBooking().histories).toMatchObject([{ id: 'A', loading: true }]);
  late[1](files('PRESA IN CARICO'));
  await act(advanceTimers);
  expect(getBooking().histories).toMatchObject([
    { loading: false, documents: [{ type: 'PRESA IN CARICO' }] },
  ]);
});

test('from midnight on, an appointment of the new day counts as done', async () => {
  await open(list(record('A', 'RICHIESTA INVIATA', '11/05/2026')));
  expect(document.body.textContent).toMatch(/Visite da fare.*Esame A.*Visite fatte/s);
  act(() => jest.advanceTimersByTime(120_000));
  expect(document.body.textContent).toMatch(/Visite fatte.*Esame A.*Numero del sinistro/s);
});
