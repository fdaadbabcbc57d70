import { act, fireEvent, screen } from '@testing-library/react';
import type { MockResponses } from '@/core/backend/testing';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { getOpenRoutes, swipeBack } from '@/core/navigation/testing';
import { advanceTimers } from '@/core/workers/testing';
import { logEvent } from '@/platform/thirdParty/analytics';
import { saveBookingHomeFormInputByKeyAction as save } from '../booking/actions';
import { renderHealthScreens, press } from '../booking/testing';
import { BookingHomeForm } from './BookingHomeForm';
import { BookingHomeSummary } from './BookingHomeSummary';

jest.mock('@/platform/thirdParty/analytics');
jest.useFakeTimers();

const NO_RIGHT = 'Con questa polizza non hai diritto al servizio selezionato';
const SORRY = 'Ops! Qualcosa è andato storto... Riprova più tardi';
const SEND = 'Invia richiesta';

const openForm = async (insuranceId: string) => {
  act(() => navigateTo(Screens.bookingHomeProfessional, { insuranceId }));
  await act(advanceTimers);
};

const open = async (responses: MockResponses = {}, insuranceId = 'home') => {
  const health = renderHealthScreens(responses, {
    BookingHomeProfessional: BookingHomeForm,
    BookingHomeProfessionalSummary: BookingHomeSummary,
  });
  await openForm(insuranceId);
  return health;
};

const fillIn = ({ dispatch }: Awaited<ReturnType<typeof open>>) =>
  act(() => {
    dispatch(save({ key: 'professional', value: 'smith' }));
    dispatch(save({ key: 'activationCausal', value: 'La porta non si apre' }));
    dispatch(save({ key: 'phoneNumber', value: '3355550131' }));
  });

test('the request for a craftsman is sent once, however often the button is pressed', async () => {
  const health = await open({ SendMailAssistenzaCasa: { data: { Success: true } } });
  await press('Continua');
  expect(getOpenRoutes()).toEqual(['Home', 'BookingHomeProfessional']);
  fillIn(health);
  await press('Continua');
  const send = screen.getByText(SEND);
  fireEvent.click(send);
  fireEvent.click(send);
  await act(advanceTimers);

  expect(health.requestsTo('SendMailAssistenzaCasa')).toEqual([
    expect.objectContaining({
      Note: 'Causale: La porta non si apre',
      TipoPrestazione: 'Fabbro',
      Nome: 'Anna',
      Cognome: 'Rossi',
      CodiceFiscale: 'A',
      Mail: 'anna@example.it',
      Telefono: '3355550131',
      NPolizza: 'home',
      SessionId: 'S',
    }),
  ]);
  fireEvent.keyDown(document, { key: 'Escape' });
  await act(advanceTimers);
  expect(getOpenRoutes()).toEqual(['Home']);
  expect(health.getBooking().homeForm).toEqual({});
  expect(logEvent).toHaveBeenLastCalledWith('aiuto_casa_nuova_prenotazione', {
    Azione: 'confermato',
    professionista: 'Fabbro',
  });
});

test.each([
  ['with a reason', { data: { Success: false, DescrizioneErrore: 'Nessuno è libero' } }, 'Nessuno è libero'],
  ['without one', { data: { Success: false } }, 'Si è verificato un errore. Riprova più tardi'],
  ['by a backend that is down', { status: 500 }, SORRY],
])('a request that is rejected %s keeps the form', async (_, response, reason) => {
  const health = await open({ SendMailAssistenzaCasa: response });
  fillIn(health);
  await press('Continua');
  await press(SEND);
  expect(screen.getByText(reason)).toBeTruthy();
  await press('Ho capito');
  expect(getOpenRoutes().at(-1)).toBe('BookingHomeProfessionalSummary');
  expect(health.getBooking().homeForm.phoneNumber).toBe('3355550131');
});

test.each([
  ['has no right to it', 'none', {}, NO_RIGHT],
  ['does not load', 'home', { GetDettaglioEstesoPolizza: { status: 500 } }, SORRY],
])('a policy that %s closes the form', async (_, insuranceId, responses, reason) => {
  await open(responses, insuranceId);
  expect(screen.getByText(reason)).toBeTruthy();
  await press('Ho capito');
  expect(getOpenRoutes()).toEqual(['Home']);
});

test('a form that closes shows no error about its photos', async () => {
  await open({ StartSession: { status: 500 }, GetDettaglioEstesoPolizza: { status: 500 } });
  await press('Ho capito');
  expect(getOpenRoutes()).toEqual(['Home']);
});

test('without an upload session a message opens, and the request can still be sent', async () => {
  const health = await open({
    StartSession: { status: 500 },
    SendMailAssistenzaCasa: { data: { Success: true } },
  });
  expect(screen.getByText('Upload documenti disabilitato')).toBeTruthy();
  await press('Ho capito');
  fillIn(health);
  await press('Continua');
  await press(SEND);
  expect(health.requestsTo('SendMailAssistenzaCasa')).toHaveLength(1);
  expect(getOpenRoutes()).toEqual(['Home', 'Success']);
});

test('the answers for one home are not used for another', async () => {
  const health = await open();
  fillIn(health);
  expect(screen.getByDisplayValue('La porta non si apre')).toBeTruthy();
  await openForm('none');
  expect(screen.queryByDisplayValue('La porta non si apre')).toBeNull();
  expect(health.getBooking().homeForm).toEqual({});
});

test('swiping back asks before closing the form', async () => {
  await open();
  act(() => swipeBack());
  expect(getOpenRoutes()).toEqual(['Home', 'BookingHomeProfessional']);
  await press('Conferma');
  expect(getOpenRoutes()).toEqual(['Home']);
});

test('the summary has the date of today and the phone number', async () => {
  jest.setSystemTime(new Date(2025, 2, 8, 23, 59));
  fillIn(await open());
  await press('Continua');
  act(() => jest.advanceTimersByTime(60_000));
  expect(screen.getByText('09/03/2025')).toBeTruthy();
  expect(screen.getByText('3355550131')).toBeTruthy();
});
