import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { combineReducers, type UnknownAction } from 'redux';
import { authInitialState, type AuthState } from '@/access/state';
import { AppointmentType } from '@/core/analytics/profile';
import { mockEndpoints, type MockResponses } from '@/core/backend/testing';
import type { AppointmentParams } from '@/core/navigation/routeParams';
import { mockNavigator } from '@/core/navigation/testing';
import { mockReducer } from '@/core/demo/reducer';
import type { RootState } from '@/core/state';
import { runWorkers, advanceTimers } from '@/core/workers/testing';
import {
  getAgencyHoursLoading,
  resetAppointmentRequest,
  setAppointmentRequest,
} from '../actions/appointment';
import { requestReducer } from '../reducer';
import { getAvailableHours, getBriefing } from '../selectors';
import { AppointmentRequest } from './AppointmentRequest';
import { actionWatcher } from './watcher';

const atAgency: AppointmentParams = { appointmentType: AppointmentType.agency };
const callBack: AppointmentParams = { type: 'user', appointmentType: AppointmentType.phone };

const start = (responses: MockResponses = {}, customer: object = {}) => {
  jest.useFakeTimers({ now: new Date(2026, 4, 4, 12) });
  const sent = mockEndpoints(responses);
  const auth = (state: AuthState = { ...authInitialState, ...customer }, { type, user }: UnknownAction) =>
    type === 'RECORD' ? { ...state, user } : state;
  const reducer = combineReducers({ auth, mock: mockReducer, request: requestReducer });
  const store = runWorkers(reducer, actionWatcher);
  const form = (params: AppointmentParams) => (
    <Provider store={store}>
      <AppointmentRequest route={{ key: 'form', params }} />
    </Provider>
  );
  return {
    ...store,
    sent,
    open: (params: AppointmentParams) => {
      const { rerender } = render(form(params));
      return { reopen: (others: AppointmentParams) => rerender(form(others)) };
    },
    briefing: () => getBriefing(store.getState() as RootState),
    hours: () => getAvailableHours(store.getState() as RootState),
  };
};

const press = (name: string) =>
  fireEvent.click(screen.queryByRole('combobox', { name }) ?? screen.getByRole('button', { name }));
/** `getByRole` is slow among all the days of a month. */
const pickDay = (name: string) => fireEvent.click(screen.getByLabelText(name));
const canGoOn = () => !screen.getByRole<HTMLButtonElement>('button', { name: 'Continua' }).disabled;

afterEach(() => jest.useRealTimers());

test('a time belongs to its day, and another agency gets a form of its own', async () => {
  const { screens } = mockNavigator();
  const app = start(
    {
      GetDisponibilitaAgenzia: ({ Data }) => ({
        data: Data === '2026-05-05' ? { Elenco: ['09:00-09:30'] } : {},
      }),
    },
    { user: { agencyCode: '120' } },
  );
  const { reopen } = app.open(atAgency);
  press('In data -');
  pickDay('martedì 5 maggio 2026');
  await act(advanceTimers);
  press('Scegli la tua preferenza -');
  press('09:00-09:30');
  press('Continua');
  expect(app.briefing()).toEqual({ type: 'Altro', day: '2026-05-05', time: 'Mattino (09:00-09:30)' });
  expect(screens).toEqual([{ name: 'BriefingRequest', params: { ...atAgency, type: 'agency' } }]);

  press('In data 05-05-2026');
  pickDay('mercoledì 6 maggio 2026');
  expect(canGoOn()).toBe(false);
  await act(advanceTimers);
  press('Scegli la tua preferenza -');
  expect(screen.getByText('Nessun orario disponibile')).toBeTruthy();

  const expectNewForm = async (CodiceAgenzia: string) => {
    expect(app.briefing()).toEqual({ type: 'Altro' });
    press('In data -');
    pickDay('martedì 5 maggio 2026');
    await act(advanceTimers);
    expect(app.sent.at(-1)?.params).toMatchObject({ CodiceAgenzia, Data: '2026-05-05' });
  };
  act(() => void app.dispatch({ type: 'RECORD', user: { agencyCode: '130' } }));
  await expectNewForm('130');
  reopen({ ...atAgency, externalAgencyName: 'Agenzia di Como', externalAgencyCode: '077' });
  expect(screen.getByText('Agenzia di Como')).toBeTruthy();
  await expectNewForm('077');
});

test.each([
  ['follows the record', undefined, '0212345'],
  ['that was typed stays', '333 1', '3331'],
  ['that was emptied stays so', '', ''],
])('a phone number %s', (_case, typed, held) => {
  const app = start({}, { user: { phone: '0255555' } });
  app.open(callBack);
  expect(app.briefing()?.phoneNumber).toBe('0255555');
  const field = screen.getByLabelText('Inserisci il numero');
  if (typed !== undefined) fireEvent.change(field, { target: { value: typed } });
  act(() => void app.dispatch({ type: 'RECORD', user: { phone: '0212345' } }));
  expect(app.briefing()?.phoneNumber).toBe(held);
});

test('a policy can be chosen from the list and cleared in the form', () => {
  const { screens } = mockNavigator();
  const app = start();
  app.open(callBack);
  press('Scegli la tua polizza -');
  expect(screens).toEqual([{ name: 'InsuranceSelect', params: { onSelectActionType: 'callMeBack' } }]);

  act(() => void app.dispatch(setAppointmentRequest('insurance', '310/1')));
  press('Scegli la tua polizza 310/1');
  fireEvent.click(screen.getAllByText('-').at(-1)!);
  expect(app.briefing()?.insurance).toBeUndefined();
  expect(screen.getByRole('button', { name: 'Scegli la tua polizza -' })).toBeTruthy();
});

test('a part of the day keeps its name when it is picked again', () => {
  start().open(callBack);
  const label = 'Tardo pomeriggio (15:00 - 18:00)';
  for (const shown of ['-', label]) {
    press(`Scegli la tua preferenza ${shown}`);
    press(label);
  }
  expect(screen.getByRole('button', { name: `Scegli la tua preferenza ${label}` })).toBeTruthy();
});

test('hours that fail to load end the spinner, and show an error only while the form is open', async () => {
  const app = start({ GetDisponibilitaAgenzia: { status: 500 } });
  app.dispatch(getAgencyHoursLoading('120', '2026-05-05'));
  await advanceTimers();
  expect(app.hours()).toEqual({ data: [], load: false, hasFailed: true });

  app.dispatch(getAgencyHoursLoading('120', '2026-05-05'));
  app.dispatch(resetAppointmentRequest());
  await advanceTimers();
  expect(app.types().filter((type) => type === 'GET_AGENCY_HOURS_ERROR')).toHaveLength(1);
  expect(app.hours()).toBeUndefined();
});
