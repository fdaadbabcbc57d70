import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import { pushScreen } from '@/core/navigation/navigator';
import type { RootState } from '@/core/state';
import { mockDevice } from '@/platform/testing';
import { survey } from '@/platform/thirdParty/survey';
import { showAlert } from '@/platform/window/alert';
import { createCustomParameters } from './customParameters';
import { openForm } from './openForm';

jest.mock('@/platform/window/alert');
jest.mock('@/platform/thirdParty/survey');
jest.mock('@/core/navigation/navigator');

const sdk = jest.mocked(survey);
const closeModal = jest.fn();
const silence = () => new Promise<void>(() => {});

const state = { auth: { user: { name: 'Anna' } }, insurances: { list: [] } } as unknown as RootState;

beforeEach(() => {
  mockDevice({});
  jest.useFakeTimers();
  jest.resetAllMocks();
  jest.mocked(pushScreen).mockReturnValue(closeModal);
});

test('if the form cannot be shown, the service restarts behind the loading modal, once for two taps', async () => {
  sdk.showForm.mockRejectedValueOnce(new Error());
  sdk.start.mockResolvedValue();
  await Promise.all([openForm(state), openForm(state)]);
  expect([sdk.start, pushScreen, closeModal].map((step) => jest.mocked(step).mock.calls.length)).toEqual([
    1, 1, 1,
  ]);
  expect(sdk.showForm).toHaveBeenCalledTimes(1);

  await openForm(state);
  expect(sdk.showForm).toHaveBeenCalledTimes(2);
  expect(sdk.start).toHaveBeenCalledTimes(1);
  expect(showAlert).not.toHaveBeenCalled();
});

test('the loading modal closes if the service does not respond', async () => {
  sdk.showForm.mockImplementation(silence);
  sdk.start.mockImplementation(silence);
  const opened = openForm(state);
  await jest.advanceTimersByTimeAsync(10_000);
  await opened;
  expect(closeModal).toHaveBeenCalled();
  expect(showAlert).toHaveBeenCalledWith(
    'Attenzione',
    'Si è verificato un errore. Riprova più tardi',
    undefined,
  );
});

test('without a signed-in customer the service is not called', async () => {
  await openForm({ ...state, auth: {} as RootState['auth'] });
  expect(showAlert).toHaveBeenCalled();
  expect(sdk.showForm).not.toHaveBeenCalled();
  expect(pushScreen).not.toHaveBeenCalled();
});

test('the parameters of the forms contain the number of policies of each kind', () => {
  const { auto, travel, saveLife, other } = InsuranceTypes;
  const policies = [auto, auto, travel, saveLife, other].map((type) => ({ type, isActive: true }));
  expect(createCustomParameters(state.auth, policies as RootState['insurances']['list'])).toMatchObject({
    'medalliaCliente.nome': 'Anna',
    'medalliaCliente.cognome': undefined,
    medalliaVEICOLIVIAGGI: 3,
    medalliaCASA: 0,
    medalliaRISPARMIO: 1,
  });
});
