import { act, fireEvent, screen } from '@testing-library/react';
import { type MockResponses, respondAfter } from '@/core/backend/testing';
import { navigateBack } from '@/core/navigation/navigator';
import { getOpenRoutes } from '@/core/navigation/testing';
import { advanceTimers } from '@/core/workers/testing';
import { findPosition, type Position } from '@/platform/permissions/position';
import { preview } from '@/platform/preview';
import { mockDevice } from '@/platform/testing';
import { ServiceDetail } from '@/services/detail/ServiceDetail';
import { getForeignHealthLoading } from '@/services/map/actions';
import { Search } from '@/ui/search/Search';
import { saveBookingFormBooleanInputAction, saveBookingFormExamTypeInfoInputAction } from '../actions';
import { noDatePreferences } from '../models/bookingForm';
import { renderHealthScreens, openPage, press } from '../testing';
import { BookingHealthFacilitySearcher } from './BookingHealthFacilitySearcher';
import { getFacilityFilter } from './getFacilityFilter';

jest.mock('@/platform/map/MapView', () => jest.requireActual('@/platform/map/testing'));
jest.mock('@/platform/map/MapMarker', () => jest.requireActual('@/platform/map/testing'));
jest.mock('@/platform/permissions/position', () => {
  const actual = jest.requireActual('@/platform/permissions/position');
  return { ...actual, findPosition: jest.fn(actual.findPosition) };
});

const milan = { lat: 45.4642, lng: 9.19 };
const verona = { lat: 45.4384, lng: 10.9917 };

const clinic = {
  Codice: 'MI1',
  RagioneSociale: 'Poliambulatorio Milano',
  Indirizzo: 'Via Verdi 1',
  Citta: 'Milano',
  Latitudine: '45.5',
  Longitudine: '9.2',
};

/** Ignores the hidden pages, which have buttons with the same name. */
const pressButton = async (name: string) => {
  fireEvent.click(screen.getByRole('button', { name }));
  await act(advanceTimers);
};

/** Opens the facility page in a booking of a visit. */
const open = async (responses: MockResponses = {}) => {
  jest.useFakeTimers();
  mockDevice({ position: 'granted' });
  const app = renderHealthScreens(
    {
      'geocode/json': { data: { status: 'OK', results: [{ formatted_address: 'Via Dante 1, Milano' }] } },
      'autocomplete/json': ({ input }) => ({
        data: { predictions: [{ description: `${input}, Italia`, place_id: '1', terms: [] }] },
      }),
      'details/json': () => respondAfter(500, { data: { result: { geometry: { location: verona } } } }),
      DispatcherBaApp: ({ FunctionId }) => ({
        data: FunctionId === 'getStrutture' ? { Strutture: [clinic] } : {},
      }),
      ...responses,
    },
    { BookingHealthFacilitySearcher, Search, ServiceDetail },
  );
  const begin = () => openPage('extraRecovery', 'healthFacilityInputSelection');
  await begin();
  const getSearches = () =>
    app.requestsTo('DispatcherBaApp').filter(({ FunctionId }) => FunctionId === 'getStrutture');
  return { ...app, begin, getSearches };
};

const openMap = async () => {
  await press('Cerca struttura sanitaria');
  await press('Continua');
};

const typePlace = async (field: string, text: string) => {
  await press(field);
  fireEvent.change(screen.getByRole('textbox'), { target: { value: text } });
  await act(advanceTimers);
};

test('a confirmed facility near the customer is stored in the booking', async () => {
  const { getBooking, getSearches } = await open();
  await openMap();
  expect(getSearches()).toMatchObject([
    { Latitudine: milan.lat, Longitudine: milan.lng, Indirizzo: 'Via Dante 1, Milano' },
  ]);
  expect(screen.getByText('Via Dante 1, Milano')).toBeTruthy();

  // Closing the details returns to the same map.
  await press('Seleziona struttura');
  act(() => navigateBack());
  await act(advanceTimers);
  await press('Seleziona struttura');
  await press('Conferma');
  expect(getBooking().form.healthFacilityInfo).toEqual({
    code: 'MI1',
    name: 'Poliambulatorio Milano',
    address: 'Via Verdi 1, Milano',
  });
  expect(getOpenRoutes()).toEqual(['Home', 'Booking', 'BookingDetails']);
  expect(screen.getByText('Nome struttura')).toBeTruthy();
  expect(getSearches()).toHaveLength(1);
});

test('the next booking searches around the current position of the customer', async () => {
  const { begin, getSearches } = await open();
  await openMap();
  act(() => navigateBack(3));
  await act(advanceTimers);
  preview.position = { place: verona };
  await begin();
  await openMap();
  expect(getSearches().map(({ Longitudine }) => Longitudine)).toEqual([milan.lng, verona.lng]);
});

test('a chosen place is searched, unless the map has closed meanwhile', async () => {
  const { getSearches } = await open();
  await openMap();
  await typePlace('Via Dante 1, Milano', 'Verona');
  await press('Verona, Italia');
  expect(getSearches().at(-1)).toMatchObject({ Longitudine: verona.lng, Indirizzo: 'Verona, Italia' });

  await typePlace('Verona, Italia', 'Roma');
  fireEvent.click(screen.getByText('Roma, Italia'));
  act(() => navigateBack());
  await act(advanceTimers);
  expect(getSearches()).toHaveLength(2);
  await press('Continua');
  expect(screen.getByText('Verona, Italia')).toBeTruthy();
  expect(getSearches()).toHaveLength(2);
});

test('a late result of the services map beneath does not replace the facilities of the booking', async () => {
  const { dispatch, getBooking } = await open({
    DispatcherBaApp: ({ FunctionId }) => ({
      data: { Strutture: FunctionId === 'getStrutture' ? [clinic] : [] },
    }),
  });
  await openMap();
  const filter = { ...getFacilityFilter(getBooking()), location: verona, locationString: '' };
  act(() => void dispatch(getForeignHealthLoading('Francia', filter)));
  await act(advanceTimers);
  expect(screen.getByText('Seleziona struttura')).toBeTruthy();
});

test('clearing the text clears its suggestions', async () => {
  await open();
  await openMap();
  await typePlace('Via Dante 1, Milano', 'Verona');
  await pressButton('Cancella');
  expect(screen.queryByText('Verona, Italia')).toBeNull();
});

test('a pending lookup of a chosen place wins over the position of the phone', async () => {
  let find = (_: Position) => {};
  jest.mocked(findPosition).mockReturnValueOnce(new Promise((resolve) => (find = resolve)));
  const { getSearches } = await open();
  await openMap();
  await typePlace('Cerca struttura sanitaria', 'Verona');
  fireEvent.click(screen.getByText('Verona, Italia'));
  find(milan);
  await act(advanceTimers);
  expect(getSearches()).toMatchObject([{ Longitudine: verona.lng, Indirizzo: 'Verona, Italia' }]);
});

test('another exam is searched around the same place', async () => {
  const { dispatch, getSearches } = await open();
  await openMap();
  act(() => navigateBack());
  act(() => {
    dispatch(saveBookingFormBooleanInputAction({ key: 'isExtraRecovery', value: true }));
    dispatch(saveBookingFormExamTypeInfoInputAction({ key: 'name', value: 'Ecografia' }));
  });
  await act(advanceTimers);
  await press('Continua');
  expect(getSearches()).toHaveLength(2);
  expect(getSearches()[1]).toMatchObject({ Prestazione: 'Ecografia', Indirizzo: 'Via Dante 1, Milano' });
});

test('an address is sufficient, and is cleared by another way to find a facility', async () => {
  const { getBooking } = await open();
  await press('Troviamo noi la struttura più vicina a te');
  await press('Continua');
  await typePlace('Inserisci indirizzo', 'V');
  await press('V, Italia');
  expect(getBooking().form.healthFacilityInfo).toEqual({ address: 'V, Italia' });
  expect(screen.queryByText('Nome struttura')).toBeNull();

  await press('Indietro');
  await press('Continua');
  expect(screen.getByText('V, Italia')).toBeTruthy();
  await press('Indietro');
  await press('Cerca struttura sanitaria');
  expect(getBooking().form).toMatchObject({
    healthFacilitySearchType: 'MANUAL',
    healthFacilityInfo: undefined,
  });
});

test('a customer with an appointment chooses its facility on the map', async () => {
  const { dispatch } = await open();
  act(() => void dispatch(saveBookingFormBooleanInputAction({ key: 'isAlreadyBooked', value: true })));
  await press('Scegli la struttura sanitaria prenotata');
  await press('Seleziona struttura');
  await press('Conferma');
  expect(screen.getByText('Poliambulatorio Milano')).toBeTruthy();
});

test('an unknown doctor can be changed from the empty map', async () => {
  const { dispatch } = await open({
    DispatcherBaApp: ({ NomeMedico }) => ({ data: { Strutture: NomeMedico === 'Ugo' ? [] : [clinic] } }),
  });
  act(() => {
    dispatch(saveBookingFormBooleanInputAction({ key: 'isAlreadyBooked', value: true }));
    dispatch(saveBookingFormExamTypeInfoInputAction({ key: 'name', value: 'Visita' }));
    dispatch(saveBookingFormExamTypeInfoInputAction({ key: 'doctorFullName', value: 'Ugo Sala' }));
  });
  await press('Scegli la struttura sanitaria prenotata');
  expect(screen.getByText('Nessuna struttura trovata')).toBeTruthy();
  await pressButton('Modifica Ugo Sala');
  const doctor = screen.getByRole('textbox', { name: 'Nome e Cognome medico' });
  fireEvent.change(doctor, { target: { value: 'Ada Riva' } });

  await pressButton('Continua');
  await press('Entro un mese');
  await pressButton('Continua');
  await press('Scegli la struttura sanitaria prenotata');
  expect(screen.queryByText('Nessuna struttura trovata')).toBeNull();
  expect(screen.getByText('Seleziona struttura')).toBeTruthy();
});

test.each([
  [true, 'Anna Maria Rossi', { examName: 'Visita', doctorName: 'Anna', doctorSurname: 'Maria' }],
  [undefined, 'Rossi ', { examName: undefined, doctorName: 'Rossi', doctorSurname: '' }],
  [false, undefined, { examName: undefined, doctorName: '', doctorSurname: '' }],
])('a facility for a visit (%s) by %s', (isExtraRecovery, doctorFullName, needs) => {
  const examTypeInfo = { name: 'Visita', doctorFullName };
  const form = { isExtraRecovery, examTypeInfo, datePreferences: noDatePreferences };
  expect(getFacilityFilter({ form })).toMatchObject(needs);
});
