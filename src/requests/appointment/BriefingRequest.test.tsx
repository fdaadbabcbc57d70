import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { combineReducers } from 'redux';
import { getUserByUserCodeErrorAction } from '@/access/actions/customer';
import { UserModel } from '@/access/models/user';
import { authInitialState } from '@/access/state';
import { AppointmentType } from '@/core/analytics/profile';
import { mockEndpoints, type MockResponses, getPayload } from '@/core/backend/testing';
import { mockReducer } from '@/core/demo/reducer';
import { navigateAfterLoading } from '@/core/navigation/loadingModal';
import { navigateTo } from '@/core/navigation/navigator';
import type { AppointmentParams } from '@/core/navigation/routeParams';
import { Screens } from '@/core/navigation/screens';
import { mockNavigator } from '@/core/navigation/testing';
import { closesUnsavedForm } from '@/core/navigation/unsavedForms';
import { runWorkers, advanceTimers } from '@/core/workers/testing';
import { logEvent } from '@/platform/thirdParty/analytics';
import {
  getAgencyHoursLoading,
  getAgencyHoursSuccess,
  resetAppointmentRequest,
  setAppointmentRequest,
} from '../actions/appointment';
import { requestReducer } from '../reducer';
import { renderForms } from '../testing';
import { AppointmentRequest } from './AppointmentRequest';
import type { Briefing } from './briefing';
import { BriefingRequest } from './BriefingRequest';
import { actionWatcher } from './watcher';

jest.mock('@/platform/thirdParty/analytics');

const anna = new UserModel({ Nome: 'Anna', CodiceAgenzia: '120' }).with({ knmnv: [] });
const atAgency: AppointmentParams = { appointmentType: AppointmentType.agency };
const byPhone: AppointmentParams = { appointmentType: AppointmentType.phone };
const elsewhere = { ...byPhone, externalAgencyName: 'Agenzia di Como', externalAgencyCode: '077' };
const callBack: AppointmentParams = { ...byPhone, type: 'user' };

const visit: Briefing = { type: 'Casa', day: '2026-05-05', time: 'Pomeriggio (14:30-15:00)' };
const call: Briefing = { ...visit, time: 'Pomeriggio (13:00 - 20:00)' };
const question: Briefing = {
  type: 'Sinistri',
  time: 'Mattino (09:00 - 12:00)',
  phoneNumber: '3335550177',
  accident: '2026/17',
};

const confirmed: MockResponses = {
  PrendiAppuntamento: { data: { OperationResult: true } },
  PrendiAppuntamentoTelefonico: { data: { OperationResult: true } },
  creaTelefonata: { data: { esito: 'OK' } },
};

const open = (params: AppointmentParams, briefing: Briefing, responses = confirmed, user?: UserModel) => {
  jest.useFakeTimers();
  const sent = mockEndpoints(responses);
  const { open: routes, screens } = mockNavigator({ top: 'YourAgency' });
  routes.push({ name: 'AppointmentRequest', key: 'form' }, { name: 'BriefingRequest', key: 'recap' });
  const auth = { ...authInitialState, user, agency: { agencyCode: '120', entityName: 'Agenzia di Milano' } };
  const store = runWorkers(
    combineReducers({ auth: () => auth, mock: mockReducer, request: requestReducer }),
    actionWatcher,
  );
  store.dispatch(getAgencyHoursLoading('120', '2026-05-05'));
  store.dispatch(getAgencyHoursSuccess(['09:00-09:30', '14:30-15:00']));
  Object.entries(briefing).forEach(([field, value]) =>
    store.dispatch(setAppointmentRequest(field as keyof Briefing, value)),
  );
  render(
    <Provider store={store}>
      <BriefingRequest route={{ key: 'recap', params }} />
    </Provider>,
  );
  return {
    ...store,
    sent: () => sent.map(getPayload).filter((fields) => !('Data' in fields)),
    routes: () => routes.map(({ name }) => name),
    last: () => screens.at(-1),
  };
};

const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));

const confirmTwice = async () => {
  press('Conferma');
  press('Conferma');
  await act(advanceTimers);
};

beforeEach(() => jest.mocked(logEvent).mockReset());
afterEach(() => jest.useRealTimers());

test.each<[string, AppointmentParams, Briefing, object, string[] | undefined]>([
  ['a visit', atAgency, visit, { OraAppuntamento: '14:30' }, ['appuntamento_in_agenzia', '120']],
  ['a call', byPhone, call, { OraAppuntamento: '14:30' }, ['appuntamento_telefono', '120']],
  ['another agency', elsewhere, call, { CodiceAgenzia: '077' }, ['appuntamento_telefono', '077']],
  ['the customer service', callBack, question, { numeroSinistro: '2026/17' }, undefined],
])(
  '%s is requested once, and its form is closed beneath the success modal',
  async (_, params, briefing, body, event) => {
    const app = open(params, briefing, confirmed, anna);
    await confirmTwice();
    expect(app.sent()).toEqual([expect.objectContaining(body)]);
    expect(app.routes()).toEqual(['YourAgency', 'Success']);
    expect(jest.mocked(logEvent).mock.calls).toEqual(
      event ? [[event[0], { Azione: 'confermato', ID_agenzia: event[1] }]] : [],
    );
  },
);

const kept = ['YourAgency', 'AppointmentRequest', 'BriefingRequest', 'Error'];

test.each<[string, AppointmentParams, Briefing, MockResponses, string | undefined]>([
  [
    'rejected',
    byPhone,
    call,
    { PrendiAppuntamentoTelefonico: { data: { OperationResult: false } } },
    undefined,
  ],
  ['sent without a connection', atAgency, visit, { PrendiAppuntamento: { status: 500 } }, undefined],
  [
    'rejected by the customer service',
    callBack,
    question,
    { creaTelefonata: { data: { esito: 'KO' } } },
    'Ops! Qualcosa è andato storto... Riprova o chiama il nostro servizio clienti',
  ],
])('a request that is %s can be confirmed again', async (_, params, briefing, responses, title) => {
  const app = open(params, briefing, responses, anna);
  await confirmTwice();
  expect(app.routes()).toEqual(kept);
  expect(app.last()?.params).toEqual(title ? { title } : {});
  expect(logEvent).not.toHaveBeenCalled();
});

test('an accepted appointment shows success, even if analytics fail', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.mocked(logEvent).mockImplementation(() => {
    throw new Error();
  });
  const app = open(atAgency, visit, confirmed, anna);
  await confirmTwice();
  expect(app.routes()).toEqual(['YourAgency', 'Success']);
});

test("if the customer's record fails to load, no call is requested", async () => {
  const app = open(callBack, question);
  await confirmTwice();
  app.dispatch(getUserByUserCodeErrorAction());
  await act(advanceTimers);
  expect(app.sent()).toEqual([]);
  expect(app.last()).toMatchObject({
    name: 'Error',
    params: { title: expect.stringContaining('Riprova o') },
  });
});

test("the summary keeps its content while it animates out, and can't be sent again", async () => {
  const app = open(elsewhere, { ...call, notes: '250' }, confirmed, anna);
  act(() => void app.dispatch(resetAppointmentRequest()));
  const card = screen.getByText('Appuntamento telefonico').parentElement;
  expect(card?.textContent).toBe(
    'Appuntamento telefonicoNome agenziaAgenzia di ComoTipo di richiestaCasaIn data05/05/2026' +
      'Fascia orariaPomeriggio (13:00 - 20:00)Eventuali note250',
  );
  await confirmTwice();
  expect(app.sent()).toEqual([]);
});

test('cancelling an appointment returns to the tabs', () => {
  const app = open(elsewhere, call);
  press('Chiudi');
  press('Elimina');
  expect(logEvent).toHaveBeenCalledWith('appuntamento_telefono', { Azione: 'eliminato', ID_agenzia: '120' });
  expect(app.last()?.name).toBe('Home');
});

test('a link asks before it closes the form, but not once the appointment was accepted', async () => {
  jest.useFakeTimers();
  const asked: boolean[] = [];
  const wouldAsk = () => closesUnsavedForm(Screens.home);
  const { dispatch } = renderForms({
    customer: { CodiceAgenzia: '120' },
    screens: { AppointmentRequest, BriefingRequest },
    responses: {
      PrendiAppuntamento: () => {
        navigateAfterLoading(() => asked.push(wouldAsk()));
        return { data: { OperationResult: true } };
      },
    },
    slices: {},
    watchers: [],
  });
  act(() => navigateTo(Screens.appointmentRequest, atAgency));
  expect(wouldAsk()).toBe(true);
  act(() => void dispatch(setAppointmentRequest('time', visit.time)));
  act(() => navigateTo(Screens.briefingRequest, atAgency));
  press('Conferma');
  await act(advanceTimers);
  expect(asked).toEqual([false]);
});
