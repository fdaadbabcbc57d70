import { act, fireEvent, render, screen } from '@testing-library/react';
import { AgencyModel, type AgencyRecord } from '@/access/models/agency';
import { UserModel } from '@/access/models/user';
import { authInitialState } from '@/access/state';
import { mockNavigator } from '@/core/navigation/testing';
import { mockStore } from '@/core/testing';
import { open } from '@/platform/lifecycle/links';
import { mockDevice } from '@/platform/testing';
import { logEvent } from '@/platform/thirdParty/analytics';
import { AgencyCard } from './AgencyCard';
import { EditReferent } from './EditReferent';
import { YourAgency } from './YourAgency';

jest.mock('@/platform/thirdParty/analytics');
jest.mock('@/platform/lifecycle/links');

const milan = { Latitudine: 45.4625, Longitudine: 9.2019 };

const agency = (record: Partial<AgencyRecord> = {}) =>
  new AgencyModel({
    CodiceAgenzia: '120',
    NomeEnte: 'Agenzia di Milano',
    Agenti: [],
    DatiIndirizzo: {
      Via: 'Corso Italia',
      NumeroCivico: '1',
      Cap: '20122',
      Comune: 'Milano',
      Provincia: 'MI',
    },
    DatiGeolocalizzazione: milan,
    Telefono: '025550120',
    Email: 'agenzia120@example.it',
    ...record,
  });

beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(open).mockResolvedValue(undefined);
});

const press = (name: string) => act(async () => void fireEvent.click(screen.getByRole('button', { name })));

const walkTo = (place: string) =>
  `https://www.google.com/maps/dir/?api=1&travelmode=walking&dir_action=navigate&destination=${place}`;

const ADDRESS = 'Corso Italia, 1, 20122, Milano(MI)';
const EMAIL = 'Contatta la tua Agenzia';
const nowhere = { DatiGeolocalizzazione: { Latitudine: 45.4625, Longitudine: 0 } };

test.each<[string, Partial<AgencyRecord>, string | undefined, string | undefined]>([
  ['mappa', {}, undefined, walkTo('45.4625,9.2019')],
  ['mappa', nowhere, undefined, walkTo('45.05,7.666667')],
  [ADDRESS, {}, 'richiedi_indicazioni', walkTo('45.4625,9.2019')],
  [ADDRESS, nowhere, 'richiedi_indicazioni', undefined],
  ['025550120', {}, 'chiama_agenzia', 'tel:+39025550120'],
  ['Nessun numero salvato', { Telefono: undefined }, 'chiama_agenzia', undefined],
  [EMAIL, {}, 'manda_email', 'mailto:agenzia120@example.it'],
  [EMAIL, { Email: undefined }, 'manda_email', undefined],
])('pressing "%s" of an agency with %j opens its address, if any', async (name, record, event, url) => {
  render(<AgencyCard agency={agency(record)} />);
  await press(name);
  expect(jest.mocked(logEvent).mock.calls).toEqual(event ? [[event]] : []);
  expect(jest.mocked(open).mock.calls).toEqual(url ? [[url]] : []);
});

test.each([
  ['Appuntamento in agenzia', 'appuntamento_in_agenzia'],
  ['Appuntamento telefonico', 'appuntamento_telefono'],
])('the button "%s" opens its form', async (name, appointmentType) => {
  const { screens } = mockNavigator();
  render(<AgencyCard agency={agency()} />);
  await press(name);
  expect(screens).toEqual([{ name: 'AppointmentRequest', params: { type: 'agency', appointmentType } }]);
});

test.each(['1', '3'] as const)(
  'the head offices of both companies offer no appointments in the app of company %s',
  (company) => {
    mockDevice({ company });
    ['259', '905'].forEach((CodiceAgenzia) => {
      const { unmount } = render(<AgencyCard agency={agency({ CodiceAgenzia })} />);
      expect(screen.queryByText('Prendi appuntamento')).toBeNull();
      unmount();
    });
  },
);

const getHeadings = () => screen.getAllByRole('heading').map(({ textContent }) => textContent);

const show = (auth: object) => {
  const { actions, wrapper } = mockStore({
    auth: { ...authInitialState, load: false, user: new UserModel({}), ...auth },
  });
  return { ...render(<YourAgency />, { wrapper }), actions };
};

test.each([
  ['agency', {}, ['Il tuo referente']],
  ['customer', { user: undefined, error: true }, []],
])('if the %s failed to load, opening the page and "Riprova" load it again', async (name, auth, others) => {
  const request = { type: 'LOAD' };
  const load = { action: request, sentAt: 0, isPending: false, hasFailedBefore: true };
  const { actions } = show({ ...auth, loads: { [name]: load } });
  expect(actions).toEqual([request]);
  expect(getHeadings()).toEqual(['La tua agenzia', ...others]);
  await press('Riprova');
  expect(actions).toEqual([request, request]);
});

test('without an agency and a contact person, the customer can still enter one', async () => {
  const { screens } = mockNavigator();
  show({});
  expect(getHeadings()).toEqual(['La tua agenzia', 'Il tuo referente']);
  await press('Nessun numero salvato');
  expect(logEvent).toHaveBeenCalledWith('chiama_agente');
  expect(open).not.toHaveBeenCalled();
  await press('Modifica');
  expect(screens.map(({ name }) => name)).toEqual(['EditReferent']);
});

const fill = (label: string, value: string) =>
  fireEvent.change(screen.getByLabelText(label), { target: { value } });

test.each([
  ['Chiara Riva', '3335550177', true],
  ['Chiara Riva', '+39 3335550177', true],
  ['Chiara Riva', '+393-335550177', false],
  ['Chiara Riva', '', false],
  ['  ', '3335550177', false],
  ["Chiara D'Amico", '3335550177', false],
  ['Chiara “Lina” Riva', '3335550177', false],
])('a referent %j with the number %j can be saved: %s', async (name, phone, isValid) => {
  const { actions, wrapper } = mockStore({ auth: { user: new UserModel({}) } });
  render(<EditReferent route={{ key: 'E', params: undefined }} />, { wrapper });
  fill('Nome Referente', name);
  fill('Numero di telefono', phone);
  await press('Salva');
  await press('Salva');
  expect(actions.length).toBe(isValid ? 1 : 0);
});
