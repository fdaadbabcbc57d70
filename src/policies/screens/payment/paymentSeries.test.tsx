import { act, renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { getRefundsUserLoadingAction } from '@/access/actions/campaigns';
import { getUserByUserCodeSuccessAction } from '@/access/actions/customer';
import type { AgencyModel } from '@/access/models/agency';
import { UserModel } from '@/access/models/user';
import { actionWatcher as accessWatcher } from '@/access/watcher';
import type { MockResponse } from '@/core/backend/testing';
import { mockNavigator } from '@/core/navigation/testing';
import { doLogout } from '@/core/session';
import type { RootState } from '@/core/state';
import { setAdditionalInfoSuccess } from '@/policies/model/actions';
import { AdditionalInfoModel } from '@/policies/model/additionalInfo/additionalInfo';
import { postInstallmentRequestLoading, sendMngQuotationLoading } from '@/policies/model/renewal/actions';
import { forgetAttempts } from '@/policies/model/renewal/attempts';
import { runPolicyWorkers } from '@/policies/model/testing';
import { useVoucher } from './useVoucher';

jest.useFakeTimers();

const SERIES = 100;
const STEPS = 6;
const PREMIUM = '90,00';

const customer = new UserModel({ CodiceCliente: '1', Email: 'anna' }).with({
  knmnv: [{ agencyId: '120', knmnv: 'K' }],
});

/** Repeatable random numbers: whole, and below `limit`. */
const createRandom = (seed: number) => {
  let last = seed * 7919;
  return (limit: number) => {
    last = (last * 48271) % 2147483647;
    return Math.floor((last / 2147483647) * limit);
  };
};

type Random = ReturnType<typeof createRandom>;

const faults = ['none', 'none', 'none', 'rejected', 'unsent', 'lost'] as const;
type Fault = (typeof faults)[number];

/** A backend that subtracts vouchers, and whose calls may fail before or after that. */
const createBackend = (pick: Random) => {
  const vouchers = [{ CreatedAt: '0', RemainingAmount: 45 }];
  /** Amounts subtracted for each policy. */
  const spent: Record<string, number[]> = {};
  /** Amounts in the last e-mail about each policy to its customer. */
  const told: Record<string, number> = {};

  const handle = (process: () => boolean, success: object, fault: Fault = faults[pick(faults.length)]) => {
    if (fault === 'unsent') return { status: 500 };
    const isAccepted = fault !== 'rejected' && process();
    return fault === 'lost' ? { status: 500 } : { data: isAccepted ? success : {} };
  };

  const spend = (policy: string, coupon = '0') => {
    const amount = parseFloat(coupon);
    if (amount > vouchers.reduce((sum, { RemainingAmount }) => sum + RemainingAmount, 0)) return false;
    let due = amount;
    for (const voucher of vouchers) {
      const part = Math.min(due, voucher.RemainingAmount);
      voucher.RemainingAmount -= part;
      due -= part;
    }
    if (amount) (spent[policy] ??= []).push(amount);
    return true;
  };

  const responses = {
    GestioneEventoPreventivo: ({ ChiavePolizza, Evento }: any): MockResponse =>
      handle(() => spend(ChiavePolizza, Evento.ImportoCoupon), { Success: true }),
    SendCustomEmailNotification: ({ ParametriMail: email }: any): MockResponse => {
      const { Mail, NumeroPolizza: policy, ImportoRistorno } = email;
      const isPaid = policy.startsWith('instalment') && Mail === 'agency';
      const process = () => {
        if (Mail === 'anna') told[policy] = parseFloat(ImportoRistorno ?? '0');
        return !isPaid || spend(policy, ImportoRistorno);
      };
      return handle(process, { OperationResult: true });
    },
    GetRewardRistorni: () =>
      pick(4)
        ? { data: { Success: true, Ristorni: vouchers.map((voucher) => ({ ...voucher })) } }
        : { status: 500 },
  };
  const addVoucher = () => vouchers.push({ CreatedAt: `${vouchers.length}`, RemainingAmount: 20 });
  return { spent, told, responses, addVoucher };
};

/** Pays renewals and instalments in a random order, with faults. Returns what went wrong. */
const runSeries = async (seed: number) => {
  forgetAttempts();
  const pick = createRandom(seed);
  const { spent, told, responses, addVoucher } = createBackend(pick);
  const { shown } = mockNavigator({ top: 'Home' });
  const app = runPolicyWorkers(responses, { user: customer }, accessWatcher);
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={app}>{children}</Provider>;
  const does = (change: () => void) =>
    act(async () => {
      change();
      await jest.advanceTimersByTimeAsync(5000);
    });
  const signIn = () => {
    app.dispatch(getUserByUserCodeSuccessAction(customer));
    app.dispatch(getRefundsUserLoadingAction(customer));
  };
  const log: string[] = [];
  const paid = new Set<string>();

  const pay = async (kind: 'renewal' | 'instalment', policy: string) => {
    const isRenewal = kind === 'renewal';
    const additionalInfo = { agenziaPolizza: '120', numPolizza: policy, importoTotaleTitolo: PREMIUM };
    const button = { type: isRenewal ? 'BTT_RINNOVO' : 'BTT_PAGA_RATA', additionalInfo };
    const record = {
      ...new AdditionalInfoModel(button, customer, policy),
      agency: { email: 'agency' } as AgencyModel,
    };
    app.dispatch(setAdditionalInfoSuccess(record));
    const screen = renderHook(() => useVoucher({ kind, record, premium: PREMIUM, isCurrent: true }), {
      wrapper,
    });
    await does(() => {});
    const voucher = () => screen.result.current;
    if (!voucher().isFixed && pick(4)) {
      const amounts = voucher().availableDiscounts;
      await does(() => {
        if (!voucher().isUsed) voucher().onRefundCheckboxClick();
        voucher().selectedDiscountChange('', amounts[pick(amounts.length)]?.value ?? '-');
      });
    }
    const { refund, disableButton } = voucher();
    screen.unmount();
    if (disableButton) return;
    const state = app.getState() as unknown as RootState;
    const send = () =>
      app.dispatch(
        isRenewal
          ? sendMngQuotationLoading(state, { quotation: false, refund })
          : postInstallmentRequestLoading({ refund }),
      );
    await does(() => {
      send();
      send();
    });
    log.push(`${policy} with ${refund}: ${shown()}`);
    if (shown() === 'Success') {
      paid.add(policy);
      if (told[policy] !== (spent[policy]?.[0] ?? 0)) log.push('told wrongly');
    }
  };

  await does(signIn);
  for (let step = 0; step < STEPS; step += 1) {
    const policy = `${['renewal', 'instalment'][pick(2)]} ${pick(2)}`;
    const event = pick(8);
    if (event === 0) addVoucher();
    else if (event === 1) await does(() => app.dispatch(getRefundsUserLoadingAction(customer)));
    else if (event === 2) {
      await does(() => app.dispatch(doLogout()));
      await does(signIn);
    } else if (!paid.has(policy)) await pay(policy.startsWith('r') ? 'renewal' : 'instalment', policy);
  }
  const isWrong = log.includes('told wrongly') || Object.values(spent).some(({ length }) => length > 1);
  return isWrong ? [{ seed, log, spent, told }] : [];
};

test('a voucher is subtracted once, and as told, in any series of payments', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const wrong = [];
  for (let seed = 1; seed <= SERIES; seed += 1) wrong.push(...(await runSeries(seed)));
  expect(wrong.slice(0, 3)).toEqual([]);
}, 60_000);
