/*
 * Runs the policy workers and the access watcher against a mocked backend and navigator, and
 * checks which requests leave the app, in which order, and which screen is shown at the end.
 * `start` prepares a customer with an open payment; its `send` presses the button, moves the fake
 * time on and lists the calls. Store, replies and time carry over from one `send` to the next, so
 * a second `send` acts as a retry. Tests change `backend` in between to simulate vouchers that
 * were spent, can't be read or arrive late.
 */
import type { AgencyModel } from '@/access/models/agency';
import { UserModel } from '@/access/models/user';
import { isEmployee } from '@/core/configuration/employees';
import { actionWatcher as accessWatcher } from '@/access/watcher';
import { getRefundsUserLoadingAction } from '@/access/actions/campaigns';
import { getUserByUserCodeSuccessAction } from '@/access/actions/customer';
import { getUrl, getPayload, type MockResponse, respondAfter } from '@/core/backend/testing';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { mockNavigator } from '@/core/navigation/testing';
import { doLogout } from '@/core/session';
import { advanceTimers } from '@/core/workers/testing';
import * as actions from '../actions';
import type { InsuranceDetailModel } from '../detail/insuranceDetail';
import { AdditionalInfoModel } from '../additionalInfo/additionalInfo';
import { RefundModel, type RefundRecord } from '../refunds/refund';
import { runPolicyWorkers } from '../testing';
import { postInstallmentRequestLoading, sendMngQuotationLoading, settleVouchersLoading } from './actions';

jest.useFakeTimers();

const EVENT = 'GestioneEventoPreventivo';
const PRICE = 'SendPreventivo';
const EMAIL = 'SendCustomEmailNotification';

/**
 * Has both result fields, so that the same reply fits whichever request takes it from the queue.
 */
const accepted: MockResponse = { data: { Success: true, OperationResult: true } };
const refused: MockResponse = { data: { Success: false, OperationResult: false } };

const contractKeys: MockResponse = { data: { CCU: 'C', DatiKmnv: [{ IdAgenzia: '120', Kmnv: 'K' }] } };

/**
 * `settle` recognises a voucher by its creation date and offer title. `partlySpent` is therefore
 * the same voucher with 30,00 less, which proves a payment of 30,00, while `newVoucher` is a
 * different one and must not affect the comparison.
 */
const voucher = { CreatedAt: 'March', RemainingAmount: 60 } as RefundRecord;
const partlySpent = { ...voucher, RemainingAmount: 30 };
const newVoucher = { ...voucher, CreatedAt: 'June' };

const user = new UserModel({ CodiceCliente: '1', Nome: 'Anna', Email: 'anna' })
  .with({ ccu: 'C', knmnv: [{ agencyId: '120', knmnv: 'K' }] })
  .addRefunds([new RefundModel(voucher)], []);

/** Type of the button that starts each operation. */
const types = { renew: 'BTT_RINNOVO', ask: 'BTT_CHIEDI_RINNOVO', pay: 'BTT_PAGA_RATA' };

interface Start {
  /** Agency of the customer, not of the policy. */
  agencyCode?: string;
  /** False if the contract keys are still missing when the button is pressed. */
  hasKeys?: boolean;
  /** Response to the request for the contract keys. */
  keys?: MockResponse;
  /** False if loading the policy's agency has failed. */
  hasAgency?: boolean;
  /** Key of the open policy. */
  open?: string;
  /** Responses in the order of the calls. Further calls succeed. */
  replies?: (MockResponse | Promise<MockResponse>)[];
}

/** Creates a store in which the customer has pressed the button of policy A. */
const start = (way: keyof typeof types, options: Start = {}) => {
  const {
    agencyCode,
    hasKeys = true,
    keys = contractKeys,
    hasAgency = true,
    open = 'A',
    replies = [],
  } = options;
  // `isDefaultAgency` makes `register` skip the event. Missing keys are undefined rather than an
  // empty list, because `register` lets an empty list pass.
  const customer = user.with({
    isDefaultAgency: isEmployee(agencyCode),
    knmnv: hasKeys ? user.knmnv : undefined,
  });
  // The two renewal screens lie above Home, so that a test can tell whether the success modal
  // closes them.
  const { open: routes, shown } = mockNavigator({ top: 'Home' });
  navigateTo(Screens.discoverRenewal, { insuranceKey: 'K' });
  navigateTo(Screens.paymentRenewal, { insuranceKey: 'K' });
  // The event, price and e-mail requests share one queue: a reply belongs to the next call,
  // whatever its address. Requests for keys and vouchers don't use it up.
  const respond = () => replies.shift() ?? accepted;
  /** Without `vouchers`, the backend rejects the request for them. */
  const backend: { vouchers?: RefundRecord[]; delay?: number } = { vouchers: [voucher] };
  const app = runPolicyWorkers(
    {
      [EVENT]: respond,
      [PRICE]: respond,
      [EMAIL]: respond,
      GetClienteAnagraficaConChiaviAnagrafica: keys,
      // Reads `backend` when the request arrives, not when a delayed response is delivered. A slow
      // response thus contains the old vouchers even if a test replaces them meanwhile.
      GetRewardRistorni: () => {
        const { vouchers, delay } = backend;
        const response = { data: { Success: vouchers !== undefined, Ristorni: vouchers ?? [] } };
        return delay ? respondAfter(delay, response) : response;
      },
    },
    {},
    accessWatcher,
  );
  app.dispatch(getUserByUserCodeSuccessAction(customer));
  const agency = hasAgency ? ({ email: 'agency' } as AgencyModel) : undefined;
  const openPayment = (importoTotaleTitolo = '100,00', key = 'A') => {
    const additionalInfo = { agenziaPolizza: '120', importoTotaleTitolo };
    const pressed = new AdditionalInfoModel({ type: types[way], additionalInfo }, customer, key);
    app.dispatch(actions.setAdditionalInfoSuccess({ ...pressed, agency }));
  };
  app.dispatch(
    actions.getInsuranceDetailSuccessAction({ key: open, isActive: true } as InsuranceDetailModel),
  );
  openPayment();

  const press = (refund?: string) =>
    app.dispatch(
      way === 'pay'
        ? postInstallmentRequestLoading({ refund })
        : sendMngQuotationLoading({ quotation: way === 'ask', refund }),
    );

  /** Sends the request. Returns its calls (e-mails by recipient) and the screen that is open at the end. */
  const send = async (refund?: string, time = 60_000) => {
    // Empties the array in place, because tests also hold it as `sent`. A new array would leave
    // them with the old calls.
    app.sent.length = 0;
    press(refund);
    await jest.advanceTimersByTimeAsync(time);
    // Calls to other addresses, such as those for vouchers or keys, map to an empty array and
    // vanish from the result.
    const calls = app.sent.flatMap((call) => {
      const path = [EVENT, PRICE, EMAIL].find((name) => getUrl(call).endsWith(name));
      return path === EMAIL ? (getPayload(call).ParametriMail as { Mail: string }).Mail : (path ?? []);
    });
    return [...calls, shown()];
  };

  /** Contents of the e-mails that the last `send` has sent. */
  const getEmails = () => app.sent.map((call) => getPayload(call).ParametriMail).filter(Boolean);

  return { ...app, backend, routes, openPayment, press, send, getEmails };
};

test.each<[string, keyof typeof types, Start, string[]]>([
  ['a renewal by transfer', 'renew', {}, [EVENT, 'agency', 'anna', 'Success']],
  ["an employee's renewal", 'renew', { agencyCode: '905' }, ['anna', 'Success']],
  ['a renewal without its agency', 'renew', { hasAgency: false }, ['Error']],
  ['a rejected renewal', 'renew', { replies: [refused] }, [EVENT, 'Error']],
  [
    'a renewal whose contract keys failed to load',
    'renew',
    { hasKeys: false, keys: { status: 500 } },
    ['Error'],
  ],
  [
    'a renewal of a customer who has no contract keys',
    'renew',
    { hasKeys: false, keys: { data: { DatiKmnv: [] } } },
    [EVENT, 'agency', 'anna', 'Success'],
  ],
  ['a renewal price', 'ask', {}, [EVENT, PRICE, 'Success']],
  [
    'a renewal price whose contract keys failed to load',
    'ask',
    { hasKeys: false, keys: { status: 500 } },
    ['Error'],
  ],
  ["an employee's renewal price", 'ask', { agencyCode: '259' }, [PRICE, 'Success']],
  ['an instalment', 'pay', {}, ['agency', 'anna', 'Success']],
  ["an employee's instalment", 'pay', { agencyCode: '259' }, ['agency', 'anna', 'Success']],
  ['an instalment without its agency', 'pay', { hasAgency: false }, ['Error']],
  ['an instalment without a response', 'pay', { replies: [{ status: 500 }] }, ['agency', 'Error']],
])('%s sends its requests and shows the result', async (_, way, options, expected) => {
  expect(await start(way, options).send()).toEqual(expected);
});

test.each(['renew', 'ask'] as const)(
  'the event to %s contains a contract key that has loaded after the press',
  async (way) => {
    const { send, sent } = start(way, { hasKeys: false });
    expect(await send()).toContain('Success');
    const event = sent.find((call) => getUrl(call).endsWith(EVENT));
    expect(getPayload(event!)).toMatchObject({ Preventivo: { Knmnv: 'K' }, ChiavePolizza: 'A' });
  },
);

test.each<[keyof typeof types, MockResponse[], string[], string[], string]>([
  ['renew', [accepted, refused], [EVENT, 'agency', 'Error'], ['agency', 'anna', 'Success'], 'agency'],
  ['renew', [accepted, accepted, refused], [EVENT, 'agency', 'anna', 'Error'], ['anna', 'Success'], 'agency'],
  ['ask', [accepted, refused], [EVENT, PRICE, 'Error'], [PRICE, 'Success'], EVENT],
  ['pay', [accepted, refused], ['agency', 'anna', 'Error'], ['anna', 'Success'], 'agency'],
])('a retry to %s sends nothing twice', async (way, replies, first, second, nextTime) => {
  // The first `send` uses up the replies, with the refusal as the last one. The second `send` gets
  // only accepting replies and must begin with the refused step.
  const { send } = start(way, { replies });
  expect([await send(), await send()]).toEqual([first, second]);
  // A press after success starts a new price request or instalment from its first step. A finished
  // renewal, however, still remembers its event and begins with the agency's e-mail.
  const [begin] = await send();
  expect(begin).toBe(nextTime);
});

test.each<[string, 'renew' | 'pay', MockResponse, RefundRecord[], string[], string]>([
  [
    'a voucher spent by a renewal without a response is not spent again',
    'renew',
    { status: 500 },
    [partlySpent],
    ['agency', 'anna', 'Success'],
    '70,00',
  ],
  [
    'a voucher spent by an instalment without a response is not spent again, even if there is a new voucher',
    'pay',
    { status: 500 },
    [partlySpent, newVoucher],
    ['anna', 'Success'],
    '70,00',
  ],
  [
    'a voucher that a lost renewal has not spent can be used',
    'renew',
    { status: 500 },
    [voucher],
    [EVENT, 'agency', 'anna', 'Success'],
    '90,00',
  ],
  [
    'a rejected voucher does not count as spent',
    'renew',
    refused,
    [partlySpent],
    [EVENT, 'agency', 'anna', 'Success'],
    '90,00',
  ],
])('%s', async (_, way, reply, vouchers, second, Premio) => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { backend, dispatch, send, getEmails } = start(way, { replies: [reply] });
  expect((await send('30,00')).at(-1)).toBe('Error');
  // With the new voucher, the list holds 30 + 60 = 90, more than the 60 before the payment.
  // Comparing these totals would hide the payment; comparing only the known voucher gives 60 - 30
  // = 30, so it counts as spent.
  backend.vouchers = vouchers;
  dispatch(getRefundsUserLoadingAction(user));
  await advanceTimers();
  // Pressing with another amount reveals which voucher is used: 100,00 - 30,00 = 70,00 if the
  // first one was spent, and 100,00 - 10,00 = 90,00 if it was not.
  expect(await send('10,00')).toEqual(second);
  expect(getEmails().at(-1)).toMatchObject({ Premio });
});

test.each<[string, MockResponse, string | undefined, string[]]>([
  ['whose connection broke', { status: 500 }, '30,00', ['agency', 'anna', 'Success']],
  ['without a result', { data: {} }, '30,00', ['agency', 'anna', 'Success']],
  ['without a voucher', { status: 500 }, undefined, [EVENT, 'agency', 'anna', 'Success']],
])('a renewal %s can be continued after 30 seconds, not before', async (_, reply, refund, late) => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { backend, send, routes } = start('renew', { replies: [reply] });
  expect(await send(refund, 6000)).toEqual([EVENT, 'Error']);
  // Pressed 6 seconds after the failure and finished at 29 seconds, just within the 30 seconds
  // during which the backend may still process the event.
  expect(await send(refund, 23_000)).toEqual(['Error']);
  expect(routes.at(-1)?.params).toMatchObject({ title: expect.stringMatching(/ancora in elaborazione$/) });
  // Without a voucher, the list can't tell whether the event was accepted, so the last case
  // expects the event again once the time is over.
  if (refund) backend.vouchers = [partlySpent];
  await jest.advanceTimersByTimeAsync(1000);
  expect(await send(refund)).toEqual(late);
});

test('a renewal is not sent again at once if its connection breaks after a minute', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { send } = start('renew', { replies: [respondAfter(59_000, { status: 504 })] });
  expect(await send()).toEqual([EVENT, 'Error']);
  // The wait counts from the failure at 59 seconds, not from the sending. This press at 60 seconds
  // is still refused, as the wait lasts until 89 seconds; the next one, at 120 seconds, is sent.
  expect(await send()).toEqual(['Error']);
  expect(await send()).toEqual([EVENT, 'agency', 'anna', 'Success']);
});

test('a list of vouchers that arrives late does not tell that a payment was rejected', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { backend, dispatch, send } = start('renew', { replies: [{ status: 500 }] });
  expect(await send('30,00', 0)).toEqual([EVENT, 'Error']);
  backend.delay = 31_000;
  dispatch(settleVouchersLoading());
  // Lets the request reach the backend while the voucher still has 60,00. The vouchers may change
  // only after that.
  await advanceTimers();
  backend.vouchers = [partlySpent];
  // The list arrives 31 seconds after the failure, but was requested within the 30 seconds. Judged
  // by its arrival, it would count as proof that the event was not accepted, and the event would
  // be sent twice.
  await jest.advanceTimersByTimeAsync(backend.delay);
  backend.delay = undefined;
  expect(await send('30,00')).toEqual(['agency', 'anna', 'Success']);
});

test('a rejected renewal is sent again, even if its voucher was spent elsewhere while it was pending', async () => {
  const { backend, dispatch, press, send } = start('renew', { replies: [respondAfter(15_000, refused)] });
  press('30,00');
  await advanceTimers();
  backend.vouchers = [partlySpent];
  dispatch(getRefundsUserLoadingAction(user));
  await advanceTimers();
  // The voucher has lost exactly 30,00, as after an accepted event. The explicit rejection must
  // still prevail, so the event is sent again.
  expect(await send('30,00')).toEqual([EVENT, 'agency', 'anna', 'Success']);
});

test.each([-1, 1])(
  "after a lost renewal, a clock that is set %i day off doesn't prevent a retry",
  async (days) => {
    jest.spyOn(console, 'warn').mockImplementation();
    const { send } = start('renew', { replies: [{ status: 500 }] });
    expect(await send('30,00')).toEqual([EVENT, 'Error']);
    // For the day back, the lower bound in `isStillProcessed` matters: without it, the time would
    // stay below `failedAt` plus 30 seconds for about a day, and the renewal would be blocked that
    // long.
    jest.setSystemTime(Date.now() + days * 24 * 60 * 60 * 1000);
    expect(await send('30,00')).toEqual([EVENT, 'agency', 'anna', 'Success']);
  },
);

test.each([
  ['the renewal', refused],
  ['the request', { status: 400 }],
])('if the backend rejects %s, it can be sent again at once', async (_, reply) => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { send } = start('renew', { replies: [reply] });
  // No time passes before the retry, so it succeeds only if a rejection doesn't start the wait of
  // 30 seconds.
  expect(await send('30,00', 0)).toEqual([EVENT, 'Error']);
  expect(await send('30,00')).toEqual([EVENT, 'agency', 'anna', 'Success']);
});

test('a renewal that failed is not accepted because another policy has spent the voucher', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { backend, openPayment, send } = start('renew', { replies: [{ status: 500 }] });
  expect(await send('30,00')).toEqual([EVENT, 'Error']);
  openPayment('100,00', 'B');
  // The list still shows 60,00 here and the wait for A is over, so A's event can be settled as not
  // accepted. If that were left until the list shows 30,00, the voucher spent by B would look like
  // A's payment.
  expect(await send('30,00')).toEqual([EVENT, 'agency', 'anna', 'Success']);
  backend.vouchers = [partlySpent];
  openPayment('100,00', 'A');
  expect(await send('30,00')).toEqual([EVENT, 'agency', 'anna', 'Success']);
});

test('a voucher spent by a renewal that a logout interrupted is not spent again', async () => {
  const { backend, dispatch, press, send } = start('renew', { replies: [new Promise(() => {})] });
  press('30,00');
  await advanceTimers();
  dispatch(doLogout());
  backend.vouchers = [partlySpent];
  dispatch(getUserByUserCodeSuccessAction(user));
  // The request never got a response, and its two minutes aren't over. The lower amount of the
  // voucher is enough to accept the event, because `settle` checks it before the time.
  expect(await send('30,00')).toEqual(['agency', 'anna', 'Success']);
});

test('a renewal that a logout interrupted is not sent again while the backend may still process it', async () => {
  const { dispatch, press, send } = start('renew', { replies: [new Promise(() => {})] });
  press('30,00');
  await advanceTimers();
  dispatch(doLogout());
  dispatch(getUserByUserCodeSuccessAction(user));
  // An interrupted request has no `failedAt`, so the limit is two minutes from sending instead of
  // 30 seconds from an error. The unchanged voucher proves nothing until then.
  expect(await send('30,00')).toEqual(['Error']);
  await jest.advanceTimersByTimeAsync(2 * 60 * 1000);
  expect(await send('30,00')).toEqual([EVENT, 'agency', 'anna', 'Success']);
});

test.each<[string, RefundRecord[] | undefined]>([
  ["can't be read", undefined],
  ['are spent', []],
])('no voucher is sent if the vouchers %s', async (_, vouchers) => {
  const { backend, send } = start('pay');
  backend.vouchers = vouchers;
  // The customer in the store started with a voucher of 60,00. The refusal therefore has to come
  // from the backend's current answer, not from the stored vouchers.
  expect(await send('30,00')).toEqual(['Error']);
});

test('vouchers that could not be read at first still show that a payment was accepted', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { backend, dispatch, getState, send } = start('renew', { replies: [{ status: 500 }] });
  await send('30,00');
  backend.vouchers = undefined;
  dispatch(settleVouchersLoading());
  // A failed read tells nothing about the payment, so the attempt must stay unsettled although its
  // 30 seconds are over. Otherwise the readable list below would come too late to mark the event
  // as accepted.
  await advanceTimers();
  backend.vouchers = [partlySpent];
  dispatch(getRefundsUserLoadingAction(user));
  await advanceTimers();
  expect(Object.values(getState().insurances.attempts.byId)).toMatchObject([{ accepted: ['event'] }]);
});

test('while the request for the vouchers hangs, a payment can be sent only without them', async () => {
  const { backend, send } = start('renew');
  // Ten minutes outlast both calls of `send`, which take one minute each. The first must give up
  // within its minute without sending the event; the second needs no vouchers.
  backend.delay = 10 * 60 * 1000;
  expect(await send('30,00')).toEqual(['Error']);
  expect(await send()).toEqual([EVENT, 'agency', 'anna', 'Success']);
});

test.each<[keyof typeof types, string, string[]]>([
  ['renew', EVENT, ['agency', 'anna', 'Success']],
  ['pay', 'agency', ['anna', 'Success']],
])(
  "while the vouchers can't be read, only other payments are sent after one (%s) without a response",
  async (way, first, others) => {
    jest.spyOn(console, 'warn').mockImplementation();
    const { backend, openPayment, routes, send, getEmails } = start(way, { replies: [{ status: 500 }] });
    expect(await send('30,00')).toEqual([first, 'Error']);
    backend.vouchers = undefined;
    expect(await send('30,00')).toEqual(['Error']);
    // The title about a payment in progress is absent: the wait is over, and what blocks the retry
    // is the unreadable list.
    expect(routes.at(-1)?.params).toEqual({});
    // Leaving out the voucher doesn't help, because the lost attempt may already have spent one.
    expect(await send()).toEqual(['Error']);
    openPayment('100,00', 'B');
    expect(await send()).toEqual([first, ...others]);

    backend.vouchers = [partlySpent];
    openPayment();
    // The list now proves that 30,00 were spent. The first step is skipped and the e-mail has
    // 100,00 - 30,00 = 70,00, although this press names no voucher.
    expect(await send()).toEqual(others);
    expect(getEmails().at(-1)).toMatchObject({ Premio: '70,00' });
  },
);

test('a voucher added after the first attempt is registered, and is in both e-mails', async () => {
  const { send, sent } = start('renew');
  await send();
  // Pressing again without a change would skip the event of a finished renewal. The new voucher
  // has to be registered, so the event is repeated.
  expect(await send('30,00')).toEqual([EVENT, 'agency', 'anna', 'Success']);
  const event = sent.find((call) => getUrl(call).endsWith(EVENT));
  expect(getPayload(event!).Evento).toMatchObject({ ImportoCoupon: '30,00' });
});

test('the e-mails of a retry contain the spent voucher, until another customer logs in', async () => {
  const {
    send,
    getEmails,
    dispatch,
    types: typesOf,
  } = start('renew', {
    replies: [accepted, refused, refused],
  });
  await send('30,00');
  // The vouchers are read again even though the agency's e-mail was refused, since the accepted
  // event has already spent 30,00.
  expect(typesOf()).toContain('GET_REFUNDS_USER_LOADING');
  expect(await send('10,00')).toEqual(['agency', 'Error']);
  expect(getEmails()).toMatchObject([{ Premio: '70,00', ImportoRistorno: '30,00' }]);

  dispatch(doLogout());
  dispatch(getUserByUserCodeSuccessAction(user));
  // The attempt outlives a logout of the same customer and goes on after the event. Customer 2
  // below must not inherit it, and starts with the event.
  expect(await send()).toEqual(['agency', 'anna', 'Success']);
  dispatch(doLogout());
  dispatch(getUserByUserCodeSuccessAction(user.with({ clientCode: '2' })));
  expect(await send()).toEqual([EVENT, 'agency', 'anna', 'Success']);
});

test.each([
  ['120,00', '90,00'],
  ['20,00', '0,00'],
])('a renewal that costs %s at its retry has %s in both e-mails', async (premium, Premio) => {
  const { send, getEmails, openPayment } = start('renew', { replies: [accepted, refused] });
  await send('30,00');
  // The premium is taken anew at the retry, while the voucher stays the spent one: 120,00 - 30,00
  // = 90,00. For 20,00 the result stops at 0,00 instead of becoming negative.
  openPayment(premium);
  expect(await send('30,00')).toEqual(['agency', 'anna', 'Success']);
  const expectedEmail = expect.objectContaining({ Premio, ImportoRistorno: '30,00' });
  expect(getEmails()).toEqual([expectedEmail, expectedEmail]);
});

test.each<[keyof typeof types, string[]]>([
  ['renew', ['Home', 'Success']],
  ['ask', ['Home', 'DiscoverRenewal', 'PaymentRenewal', 'Success']],
])('below the success modal of %s the open screens are %p', async (way, left) => {
  const { send, routes } = start(way);
  await send();
  expect(routes.map(({ name }) => name)).toEqual(left);
});

test('a second press changes nothing', async () => {
  const { press, send } = start('ask');
  press();
  // `send` clears the calls after the first press, which has already sent the event. A second
  // event in the list would mean that the second press had started another run.
  expect(await send()).toEqual([PRICE, 'Success']);
});

test.each([
  ['reloaded', 'A', 'A'],
  ['not reloaded if it is another one', 'B', undefined],
])('after an instalment the list is fresh and the open policy is %s', async (_, open, loaded) => {
  const { send, actions: done, types: typesOf } = start('pay', { open });
  // Drops the actions dispatched by `start`, so that those found below result from the payment.
  done.length = 0;
  await send();
  expect(typesOf()).toEqual(
    expect.arrayContaining([
      'GET_INSURANCES_LOADING',
      'REMOVE_FROM_INSURANCE_CACHE',
      'CACHE_REMOVE_INSURANCE_DETAIL',
    ]),
  );
  expect(done.find(({ type }) => type === 'GET_INSURANCE_DETAIL_LOADING')).toEqual(
    loaded && expect.objectContaining({ payload: expect.objectContaining({ key: loaded }) }),
  );
});
