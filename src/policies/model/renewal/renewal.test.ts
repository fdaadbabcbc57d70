import type { AgencyModel } from '@/access/models/agency';
import { UserModel } from '@/access/models/user';
import { getUrl, getPayload, type MockResponse } from '@/core/backend/testing';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { mockNavigator } from '@/core/navigation/testing';
import { doLogout } from '@/core/session';
import type { RootState } from '@/core/state';
import { advanceTimers } from '@/core/workers/testing';
import * as actions from '../actions';
import type { InsuranceDetailModel } from '../detail/insuranceDetail';
import { AdditionalInfoModel } from '../additionalInfo/additionalInfo';
import { RefundModel, type RefundRecord } from '../refunds/refund';
import { runPolicyWorkers } from '../testing';
import { postInstallmentRequestLoading, sendMngQuotationLoading } from './actions';

jest.useFakeTimers();

const EVENT = 'GestioneEventoPreventivo';
const PRICE = 'SendPreventivo';
const EMAIL = 'SendCustomEmailNotification';

const accepted: MockResponse = { data: { Success: true, OperationResult: true } };
const refused: MockResponse = { data: { Success: false, OperationResult: false } };

const voucher = { Amount: 30, RemainingAmount: 30 } as RefundRecord;

const user = new UserModel({ Nome: 'Anna', Email: 'anna' })
  .with({ knmnv: [{ agencyId: '120', knmnv: 'K' }] })
  .addRefunds([new RefundModel(voucher)], []);

/** Type of the button that starts each operation. */
const types = { renew: 'BTT_RINNOVO', ask: 'BTT_CHIEDI_RINNOVO', pay: 'BTT_PAGA_RATA' };

interface Start {
  /** Agency of the customer, not of the policy. */
  agencyCode?: string;
  /** False if loading the policy's agency has failed. */
  hasAgency?: boolean;
  /** Key of the open policy. */
  open?: string;
  /** Remaining amount of the voucher in the backend's response. */
  left?: number;
  /** False if the backend refuses to list the vouchers. */
  hasVouchers?: boolean;
  /** Responses in the order of the calls. Further calls succeed. */
  replies?: MockResponse[];
}

/** Creates a store in which the customer has pressed the button of policy A. */
const start = (way: keyof typeof types, options: Start = {}) => {
  const { agencyCode, hasAgency = true, open = 'A', left = 30, hasVouchers = true, replies = [] } = options;
  const { open: routes, shown } = mockNavigator({ top: 'Home' });
  navigateTo(Screens.discoverRenewal, { insuranceKey: 'K' });
  navigateTo(Screens.paymentRenewal, { insuranceKey: 'K' });
  const answer = () => replies.shift() ?? accepted;
  const customer = user.with({});
  const app = runPolicyWorkers(
    {
      [EVENT]: answer,
      [PRICE]: answer,
      [EMAIL]: answer,
      GetRewardRistorni: {
        data: {
          Success: hasVouchers,
          Ristorni: hasVouchers ? [{ ...voucher, RemainingAmount: left }] : [],
        },
      },
    },
    { user: customer, agency: { agencyCode } as AgencyModel },
  );
  const agency = hasAgency ? ({ email: 'agency' } as AgencyModel) : undefined;
  const setPremium = (importoTotaleTitolo: string) => {
    const additionalInfo = { agenziaPolizza: '120', importoTotaleTitolo };
    const pressed = new AdditionalInfoModel({ type: types[way], additionalInfo }, user, 'A');
    app.dispatch(actions.setAdditionalInfoSuccess({ ...pressed, agency }));
  };
  app.dispatch(
    actions.getInsuranceDetailSuccessAction({ key: open, isActive: true } as InsuranceDetailModel),
  );
  setPremium('100,00');

  /** Changes the vouchers in the store, as a reload does. */
  const setVoucher = (RemainingAmount: number) =>
    Object.assign(customer, customer.addRefunds([new RefundModel({ ...voucher, RemainingAmount })], []));

  const press = (refund?: string) => {
    const state = app.getState() as unknown as RootState;
    app.dispatch(
      way === 'pay'
        ? postInstallmentRequestLoading({ refund })
        : sendMngQuotationLoading(state, { quotation: way === 'ask', refund }),
    );
  };

  /** Sends the request. Returns its calls (e-mails by recipient) and the screen that is open at the end. */
  const send = async (refund?: string) => {
    app.sent.length = 0;
    press(refund);
    await advanceTimers();
    const calls = app.sent.flatMap((call) => {
      const path = [EVENT, PRICE, EMAIL].find((name) => getUrl(call).endsWith(name));
      return path === EMAIL ? (getPayload(call).ParametriMail as { Mail: string }).Mail : (path ?? []);
    });
    return [...calls, shown()];
  };

  return { ...app, routes, setPremium, setVoucher, press, send };
};

test.each<[string, keyof typeof types, Start, string[]]>([
  ['a renewal by transfer', 'renew', {}, [EVENT, 'agency', 'anna', 'Success']],
  ["an employee's renewal", 'renew', { agencyCode: '905' }, ['anna', 'Success']],
  ['a renewal without its agency', 'renew', { hasAgency: false }, ['Error']],
  ['a rejected renewal', 'renew', { replies: [refused] }, [EVENT, 'Error']],
  ['a renewal price', 'ask', {}, [EVENT, PRICE, 'Success']],
  ["an employee's renewal price", 'ask', { agencyCode: '259' }, [PRICE, 'Success']],
  ['an instalment', 'pay', {}, ['agency', 'anna', 'Success']],
  ["an employee's instalment", 'pay', { agencyCode: '259' }, ['agency', 'anna', 'Success']],
  ['an instalment without its agency', 'pay', { hasAgency: false }, ['Error']],
  ['an instalment without a response', 'pay', { replies: [{ status: 500 }] }, ['agency', 'Error']],
])('%s sends its requests and shows the result', async (_, way, options, expected) => {
  expect(await start(way, options).send()).toEqual(expected);
});

test.each<[keyof typeof types, MockResponse[], string[], string[], string]>([
  ['renew', [accepted, refused], [EVENT, 'agency', 'Error'], ['agency', 'anna', 'Success'], 'agency'],
  ['renew', [accepted, accepted, refused], [EVENT, 'agency', 'anna', 'Error'], ['anna', 'Success'], 'agency'],
  ['ask', [accepted, refused], [EVENT, PRICE, 'Error'], [PRICE, 'Success'], EVENT],
  ['pay', [accepted, refused], ['agency', 'anna', 'Error'], ['anna', 'Success'], 'agency'],
])('a retry to %s sends nothing twice', async (way, replies, first, second, nextTime) => {
  const { send } = start(way, { replies });
  expect([await send(), await send()]).toEqual([first, second]);
  const [begin] = await send();
  expect(begin).toBe(nextTime);
});

test.each<[string, number, MockResponse, string[], string]>([
  [
    'a voucher spent by an event without a response is not spent again',
    0,
    { status: 500 },
    ['agency', 'anna', 'Success'],
    '70,00',
  ],
  [
    'a voucher that such an event has not reached can be used',
    30,
    { status: 500 },
    [EVENT, 'agency', 'anna', 'Success'],
    '90,00',
  ],
  ['a rejected voucher does not count as spent', 0, refused, [EVENT, 'agency', 'anna', 'Success'], '90,00'],
])('%s', async (_, left, reply, second, Premio) => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { send, sent, types: typesOf } = start('renew', { replies: [reply], left });
  expect(await send('30,00')).toEqual([EVENT, 'Error']);
  expect(await send('10,00')).toEqual(second);
  expect(getPayload(sent.at(-1)!).ParametriMail).toMatchObject({ Premio });
  expect(typesOf()).toContain('GET_REFUNDS_USER_LOADING');
});

test('a voucher spent by an event without a response is not spent again after the vouchers have reloaded', async () => {
  const { send, setVoucher } = start('renew', { replies: [{ status: 500 }], left: 0 });
  expect(await send('30,00')).toEqual([EVENT, 'Error']);
  setVoucher(0);
  expect(await send('30,00')).toEqual(['agency', 'anna', 'Success']);
});

test("an event without a response doesn't count as accepted if the vouchers can't be checked", async () => {
  const { send } = start('renew', { replies: [{ status: 500 }], hasVouchers: false });
  expect(await send('30,00')).toEqual([EVENT, 'Error']);
  expect(await send('30,00')).toEqual(['Error']);
});

test('a voucher added after the first attempt is registered, and is in both e-mails', async () => {
  const { send, sent } = start('renew');
  await send();
  expect(await send('30,00')).toEqual([EVENT, 'agency', 'anna', 'Success']);
  expect(getPayload(sent[0]).Evento).toMatchObject({ ImportoCoupon: '30,00' });
});

test('the e-mails of a retry contain the spent voucher, until the customer logs out', async () => {
  const { send, sent, dispatch, types: typesOf } = start('renew', { replies: [accepted, refused, refused] });
  await send('30,00');
  expect(typesOf()).toContain('GET_REFUNDS_USER_LOADING');
  expect(await send('10,00')).toEqual(['agency', 'Error']);
  expect(getPayload(sent[0]).ParametriMail).toMatchObject({ Premio: '70,00', ImportoRistorno: '30,00' });

  dispatch(doLogout());
  expect(await send()).toEqual([EVENT, 'agency', 'anna', 'Success']);
});

test.each([
  ['120,00', '90,00'],
  ['20,00', '0,00'],
])('a renewal that costs %s at its retry has %s in both e-mails', async (premium, Premio) => {
  const { send, sent, setPremium } = start('renew', { replies: [accepted, refused] });
  await send('30,00');
  setPremium(premium);
  expect(await send('30,00')).toEqual(['agency', 'anna', 'Success']);
  const emails = sent.map((call) => getPayload(call).ParametriMail).filter(Boolean);
  const expectedEmail = expect.objectContaining({ Premio, ImportoRistorno: '30,00' });
  expect(emails).toEqual([expectedEmail, expectedEmail]);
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
  expect(await send()).toEqual([PRICE, 'Success']);
});

test.each([
  ['reloaded', 'A', 'A'],
  ['not reloaded if it is another one', 'B', undefined],
])('after an instalment the list is fresh and the open policy is %s', async (_, open, loaded) => {
  const { send, actions: done, types: typesOf } = start('pay', { open });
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
