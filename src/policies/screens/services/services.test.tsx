/*
 * Renders the list of services and the main service bar together, on a mocked store and navigator,
 * and checks what presses lead to. `open` builds the state from a policy, its button and a pending
 * request, and returns the recorded actions and screens. `press` taps a service by its name. The
 * analytics are mocked, so that events can be counted, and the remote configuration is replaced
 * before each test.
 */
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import type { UnknownAction } from 'redux';
import { AgencyModel } from '@/access/models/agency';
import { authInitialState } from '@/access/state';
import { reloadActiveValues } from '@/core/configuration/activeValues';
import type { encryptAndOpenLoading } from '@/core/encryption/actions';
import { REQUEST_CODE } from '@/core/kinds/requestCode';
import { failed, idle } from '@/core/loadState';
import { mockNavigator } from '@/core/navigation/testing';
import { mockStore } from '@/core/testing';
import { requestPagePosition } from '@/platform/permissions/position';
import { logEvent } from '@/platform/thirdParty/analytics';
import { remoteConfiguration } from '@/platform/thirdParty/remoteConfiguration';
import { InsuranceButtonModel } from '@/policies/model/cards/insuranceButton';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import type { OpenPolicyState } from '@/policies/model/openPolicy/state';
import { insurancesInitialState } from '@/policies/model/state';
import { CardType } from '@/policies/model/vocabulary/cardType';
import { requestsInitialState } from '@/requests/state';
import { tooltipsInitialState } from '@/ui/tour/state';
import { MainServiceCTAMolecule } from './MainServiceCTAMolecule';
import { ManageInsurance } from './ManageInsurance';

jest.mock('@/platform/thirdParty/analytics');
// Time stands still unless a test advances it, so animations and delays have to be run explicitly.
jest.useFakeTimers();

/**
 * Base of the other policies, which replace the type and add what they need. Its number has to
 * match that of the pending request in `open`.
 */
const car = {
  key: 'K',
  number: '1',
  isActive: true,
  labelWebType: 'PER_L_AUTO',
  annualPrize: '100,00',
  plates: ['GA123BC'],
  hasTowTruck: true,
};
const home = { ...car, labelWebType: 'PER_LA_CASA', hasHomeBooking: false };
const savings = { ...car, labelWebType: 'PER_IL_RISPARMIO' };
const pension = { ...car, labelWebType: 'PER_LA_PREVIDENZA_COMPLEMENTARE', iorpProduct: '06' };

/**
 * Without arguments the policy has no `plates` at all, rather than an empty list.
 */
const withPlates = (...plates: string[]) => ({ ...car, plates: plates.length > 0 ? plates : undefined });

interface Start {
  policy?: Partial<InsuranceDetailModel>;
  /**
   * Spread last into the open policy, so it can replace the detail as well.
   */
  parts?: Partial<OpenPolicyState>;
  /** Type of the policy's action button. */
  button?: string;
  pending?: REQUEST_CODE;
}

const open = ({ policy = car, parts, button, pending }: Start = {}) => {
  // The key is the one of the policies above, under which the button is also stored. Without a
  // type there is no record, and the buttons are loaded but empty.
  const record =
    button && new InsuranceButtonModel({ ChiavePolizza: 'K', Tipo: button, InfoAddizionali: [] });
  const { actions, wrapper } = mockStore({
    auth: { ...authInitialState, user: { name: 'Anna', phone: '02' } },
    tooltips: tooltipsInitialState,
    request: {
      ...requestsInitialState,
      localRequestsStatus: pending ? [{ code: pending, insuranceNumber: '1' }] : [],
    },
    insurances: {
      ...insurancesInitialState,
      buttons: { ...idle, data: record ? { K: record } : {} },
      insurance: { ...insurancesInitialState.insurance, detail: { ...idle, data: policy }, ...parts },
    },
  });
  const { screens } = mockNavigator({ top: 'Insurance' });
  render(
    <>
      <ManageInsurance onClose={() => {}} />
      <MainServiceCTAMolecule />
    </>,
    { wrapper },
  );
  // Gives undefined if no such action was dispatched, despite the type.
  const find = <Action,>(type: string) => actions.find((action) => action.type === type) as Action;
  return { actions, screens, find };
};

/**
 * A name can occur in the list and in the bar. The list is rendered first, so this presses the
 * card in the list.
 */
const press = (name: string) => fireEvent.click(screen.getAllByText(name)[0]);

/** Returns the analytics events, with the policy key encrypted as "<K>". */
const listEvents = (actions: UnknownAction[]) => {
  // The payload of each action is called as a function here, so this suits tests whose actions all
  // carry such a callback. It has to run before the calls of `logEvent` are read, because the
  // callbacks continue with the encrypted key.
  actions.forEach(({ payload }) => (payload as (text: string) => void)('<K>'));
  return jest.mocked(logEvent).mock.calls.map(([, event]) => event?.Azione);
};

const configure = (values: Record<string, string>) => {
  remoteConfiguration.readAll = async () => values;
  // Runs inside `act`, so that components on screen have taken over the new values when the
  // promise resolves.
  return act(reloadActiveValues);
};

beforeEach(() => {
  // Otherwise the events of earlier tests would be counted too.
  jest.mocked(logEvent).mockClear();
  return configure({});
});

/**
 * Route of the modal for a repeated request. Its description contains the title of the pressed
 * service.
 */
const alreadyAsked = (title: string) => ({
  name: 'RequestAlreadyMadeModal',
  params: { description: `Hai già effettuato una richiesta di tipo "${title}".` },
});

// The two cases with pending savings requests differ in the agency: with code 905 the press opens
// the choice for employees, although the same request is pending.
test.each<[string, string, Start, object]>([
  [
    'a suspension that was requested',
    'Sospensione o riattivazione',
    { pending: REQUEST_CODE.requestReactivationWarranty },
    alreadyAsked('Sospensione o riattivazione'),
  ],
  [
    'a request about savings while another is pending',
    'Altre richieste',
    { policy: savings, pending: REQUEST_CODE.otherRequest },
    alreadyAsked('Altre richieste'),
  ],
  [
    "changes of an employee's savings while a request is pending",
    'Altre richieste',
    {
      policy: savings,
      parts: { agency: { ...idle, data: new AgencyModel({ CodiceAgenzia: '905' }) } },
      pending: REQUEST_CODE.otherRequest,
    },
    { name: 'ChooseOtherRequestEmployee', params: { policy: savings, agencyCode: '905' } },
  ],
  ['a renewal that was requested', 'In attesa', { button: 'BTT_IN_ATTESA' }, alreadyAsked('In attesa')],
  [
    'a renewal that can be requested',
    'Richiesta di rinnovo',
    { button: 'BTT_CHIEDI_RINNOVO' },
    { name: 'AskRenewRequest', params: { insuranceKey: 'K', disabled: false } },
  ],
  [
    'a service that the policy lacks',
    'Assistenza casa',
    { policy: home },
    { name: 'UnavailableService', params: { from: 'detail', type: CardType.homeAssistance } },
  ],
  ['a tow truck without a car', 'Richiedi carroattrezzi', { policy: withPlates() }, { name: 'Error' }],
  [
    'a tow truck for one of two cars',
    'Richiedi carroattrezzi',
    { policy: withPlates('A', 'B') },
    { name: 'TowTruckPlates', params: { insurancePlates: ['A', 'B'] } },
  ],
])('the button for %s opens its screen', (_, title, start, route) => {
  const { screens } = open(start);
  press(title);
  // The array has to match in length as well, so exactly one screen may open. Params that a case
  // doesn't list are ignored.
  expect(screens).toMatchObject([route]);
});

test('the tow truck is requested for the plate of the policy', () => {
  const { screens, find } = open();
  press('Richiedi carroattrezzi');
  const { payload } = find<ReturnType<typeof encryptAndOpenLoading>>('ENCRYPT_AND_OPEN_LOADING');
  expect(payload.data).toMatchObject({ nome: 'Anna', phoneNumber: '02', companyCode: '1', targa: 'GA123BC' });
  expect(payload.prepare).toBe(requestPagePosition);
  // Plays the part of the encryption. The characters "+" and "=" have a meaning in a query, so
  // they have to arrive in the address as "%2B" and "%3D".
  payload.open('a+b=');
  expect(screens).toMatchObject([
    { name: 'WebPage', params: { uri: expect.stringMatching(/\/intake\?data=a%2Bb%3D$/) } },
  ]);
});

test('pressing a renewal loads the `additionalInfo` of its button', () => {
  const { actions } = open({ button: 'BTT_CHIEDI_RINNOVO' });
  press('Richiesta di rinnovo');
  // Other actions, such as the one for analytics, may be dispatched as well.
  expect(actions).toContainEqual(expect.objectContaining({ type: 'SET_ADDITIONAL_INFO_LOADING' }));
});

test('services without a name, or whose agency failed to load, are hidden', () => {
  open({ parts: { agency: failed } });
  // The text of a button joins title and subtitle without a space. Buttons without text, such as
  // those with just an icon, are dropped by the filter.
  const services = screen.getAllByRole('button').map(({ textContent }) => textContent);
  expect(services.filter(Boolean)).toEqual([
    'Richiedi carroattrezziAssistenza 24/7',
    'Servizio clientiChatta, fai una videocall o chiamaci',
    'Sinistri collegati',
    'Verifica targa',
    'Cerca servizi',
  ]);
});

test('a complaint about a pension offers an information request first, and can be cancelled', () => {
  const { actions, screens } = open({ policy: pension });
  const QUESTION = 'Apri richiesta informazioni';
  press('Reclamo');
  // Cancels the first attempt with the Escape key. The timers are then run, so that the modal has
  // finished closing before the question is searched for.
  fireEvent.keyDown(document, { key: 'Escape' });
  act(() => jest.runAllTimers());
  expect(screen.queryByText(QUESTION)).toBeNull();

  press('Reclamo');
  press('Prosegui richiesta reclamo');
  expect(screens).toMatchObject([{ name: 'Requests', params: { type: 'complaint' } }]);
  // Two presses on the card and one on the button of the modal. Cancelling logs nothing.
  expect(listEvents(actions)).toEqual(Array(3).fill('gestisci_polizza/reclamo'));
});

test('the main service is shown unless it is disabled or already requested', async () => {
  const { actions, screens } = open({ policy: savings });
  const countShown = () => screen.getAllByText('Versamento aggiuntivo').length;
  // Once in the list and once in the bar.
  expect(countShown()).toBe(2);
  // The second match is the bar, which logs the bare name of the service, without the prefix used
  // by the list.
  fireEvent.click(screen.getAllByText('Versamento aggiuntivo')[1]);
  expect(screens).toMatchObject([{ name: 'Requests', params: { type: 'addition_payment' } }]);
  expect(listEvents(actions)).toEqual(['versamento_aggiuntivo']);

  await configure({ polizza_versamento_aggiuntivo: 'disabled' });
  // Just the bar disappears. The card in the list doesn't depend on this value, and the bar
  // returns when the value is gone.
  expect(countShown()).toBe(1);
  await configure({});
  expect(countShown()).toBe(2);
  // Removes the first rendering, whose texts would otherwise be counted along with those of the
  // second.
  cleanup();
  open({ policy: savings, pending: REQUEST_CODE.additionPayment });
  expect(countShown()).toBe(1);
});
