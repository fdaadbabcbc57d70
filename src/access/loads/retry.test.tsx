import { act, renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { getUrl, type MockResponse } from '@/core/backend/testing';
import { advanceTimers } from '@/core/workers/testing';
import { customerResponses, loadCustomer } from '../customer/testing';
import { useRetryLoadsOnReconnect } from './useRetryLoads';

beforeEach(() => jest.useFakeTimers());
afterEach(() => localStorage.clear());

const reconnect = () =>
  act(async () => {
    window.dispatchEvent(new Event('online'));
    await advanceTimers();
  });

/** Loads the customer while the backend responds to one of the paths with `reply`. */
const start = async (
  path: keyof typeof customerResponses,
  reply: () => MockResponse | Promise<MockResponse>,
) => {
  const backend = { reply };
  const app = await loadCustomer({ [path]: () => backend.reply() });
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={app}>{children}</Provider>;
  renderHook(useRetryLoadsOnReconnect, { wrapper });
  await act(advanceTimers);
  return {
    ...app,
    backend,
    /** Ends of the addresses that were called since the last time. */
    takeCalls: () => app.sent.splice(0).map((call) => getUrl(call).split('/').at(-1)),
  };
};

const failed = async (): Promise<MockResponse> => ({ status: 500 });
const lost = () => new Promise<MockResponse>(() => {});

test.each([
  ['GetClienteAnagraficaConChiaviAnagrafica', ['iniziative', 'campagne', 'GetRewardRistorni']],
  ['iniziative', ['campagne', 'GetRewardRistorni']],
  ['campagne', ['GetRewardRistorni']],
  ['GetRewardRistorni', []],
  ['GetAgenziaByCodiceCRM', ['GetReteVenditaPerCodice']],
  ['GetReteVenditaPerCodice', []],
  ['GetCondizioniProfessionali', []],
  ['auth/session', []],
] as const)(
  'once the phone is connected again, %s is called again if it had failed, but nothing that has loaded',
  async (path, next) => {
    const { auth, backend, takeCalls } = await start(path, failed);
    takeCalls();
    await reconnect();
    expect(new Set(takeCalls())).toEqual(new Set([path.split('/').at(-1)]));

    backend.reply = async () => customerResponses[path];
    await reconnect();
    expect(takeCalls()).toEqual([path.split('/').at(-1), ...next]);
    expect(auth()).toMatchObject({
      loads: {},
      agency: { openingHours: '9-18' },
      user: { hasLoyalty: true, totalRefund: { total: '19,00' } },
    });
    await reconnect();
    expect(takeCalls()).toEqual([]);
  },
);

test('a request without a response is replaced only once it is late, and then has more time', async () => {
  const { auth, backend, takeCalls } = await start('campagne', lost);
  takeCalls();
  await reconnect();
  expect(takeCalls()).toEqual(['campagne']);

  backend.reply = async () => customerResponses.campagne;
  await reconnect();
  await reconnect();
  expect(takeCalls()).toEqual([]);
  expect(auth().campaigns.loading).toBe(true);
  await reconnect();
  expect(takeCalls()).toEqual(['campagne', 'GetRewardRistorni']);
  expect(auth().user?.totalRefund.total).toBe('19,00');
});

test.each([
  ['a response', { data: { OperationResult: false } }],
  ['status 400', { status: 400 }],
])('a device that the backend refuses with %s is not registered again', async (_, reply) => {
  const { takeCalls } = await start('RegisterDevice', async () => reply);
  expect(takeCalls()).toContain('RegisterDevice');
  await reconnect();
  expect(takeCalls()).toEqual([]);
});
