import { act, renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import type { Store } from 'redux';
import { persistStore } from 'redux-persist';
import { getRefundsUserLoadingAction } from '@/access/actions/campaigns';
import { getUserByUserCodeSuccessAction } from '@/access/actions/customer';
import type { AgencyModel } from '@/access/models/agency';
import { UserModel } from '@/access/models/user';
import { rootReducer } from '@/app/store/rootReducer';
import { rootWatcher } from '@/app/store/rootWatcher';
import { mockEndpoints, type MockResponses, respondAfter } from '@/core/backend/testing';
import { mockNavigator } from '@/core/navigation/testing';
import { doLogout } from '@/core/session';
import { runWorkers } from '@/core/workers/testing';
import { setAdditionalInfoSuccess } from '@/policies/model/actions';
import { AdditionalInfoModel } from '@/policies/model/additionalInfo/additionalInfo';
import { postInstallmentRequestLoading, sendMngQuotationLoading } from '@/policies/model/renewal/actions';
import { useVoucher } from './useVoucher';

jest.useFakeTimers();

const SERIES = 40;
const STEPS = 8;
const PREMIUM = '90,00';
/** In ms. */
const RESPONSE_TIME = 100;
const SLOW_PROCESSING_TIME = 14_000;
/** In ms. The backend still processes a request after its connection broke. */
const BROKEN_PROCESSING_TIME = 25_000;
/** In ms. After this time, the app can tell whether any earlier payment was accepted. */
const SETTLING_TIME = 3 * 60 * 1000;
const WRONG = 'the customer was told something else';
const LOCKED = 'a payment stays impossible';

const customer = new UserModel({ CodiceCliente: '1', Email: 'anna' }).with({
  ccu: 'C',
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

const sum = (vouchers: { RemainingAmount: number }[]) =>
  vouchers.reduce((total, { RemainingAmount }) => total + RemainingAmount, 0);

/** A backend whose calls may fail, before or after they have an effect. */
const createBackend = (pick: Random) => {
  const vouchers = [{ CreatedAt: '0', RemainingAmount: 45 }];
  /** Amounts subtracted from the vouchers for each policy. 0 if it was paid without any. */
  const spent: Record<string, number[]> = {};
  /** Voucher in the last e-mail to the customer about each policy. */
  const told: Record<string, number> = {};
  /** A fault in a payment may be part of a longer outage. */
  let areVouchersReadable = true;
  const network = { hasFaults: true };

  const respond = async (process: () => boolean, brokenProcessingTime = BROKEN_PROCESSING_TIME) => {
    const fault = network.hasFaults ? ['rejected', 'unsent', 'lost', 'slow', 'broken'][pick(10)] : undefined;
    if (fault === 'broken') {
      setTimeout(process, brokenProcessingTime);
      return respondAfter(RESPONSE_TIME, { status: 500 });
    }
    if (fault === 'slow') await new Promise((resolve) => setTimeout(resolve, SLOW_PROCESSING_TIME));
    const isAccepted = fault === 'rejected' || fault === 'unsent' ? false : process();
    areVouchersReadable = !fault || pick(2) === 0;
    const isLost = fault === 'unsent' || fault === 'lost';
    const response = { data: { Success: isAccepted, OperationResult: isAccepted } };
    return respondAfter(RESPONSE_TIME, isLost ? { status: 500 } : response);
  };

  const pay = (policy: string, coupon = '0') => {
    let due = parseFloat(coupon);
    if (due > sum(vouchers)) return false;
    (spent[policy] ??= []).push(due);
    for (const voucher of vouchers) {
      const part = Math.min(due, voucher.RemainingAmount);
      voucher.RemainingAmount -= part;
      due -= part;
    }
    return true;
  };

  const responses: MockResponses = {
    GestioneEventoPreventivo: ({ ChiavePolizza, Evento }: any) =>
      respond(() => pay(ChiavePolizza, Evento.ImportoCoupon)),
    SendCustomEmailNotification: ({ ParametriMail: email }: any) => {
      const { Mail, NumeroPolizza: policy, ImportoRistorno: coupon } = email;
      if (Mail !== 'anna') return respond(() => policy.startsWith('renewal') || pay(policy, coupon));
      const tell = () => {
        told[policy] = parseFloat(coupon ?? '0');
        return true;
      };
      // Never late, so that the last e-mail is that of the last payment.
      return respond(tell, 0);
    },
    GetRewardRistorni: () => {
      areVouchersReadable ||= !network.hasFaults || pick(12) === 0;
      if (!areVouchersReadable) return { status: 500 };
      const left = vouchers.filter(({ RemainingAmount }) => RemainingAmount > 0);
      // Customers without vouchers get no list.
      const Ristorni = left.length > 0 ? left.map((one) => ({ ...one })) : null;
      const isSlow = network.hasFaults && pick(8) === 0;
      return respondAfter(isSlow ? SLOW_PROCESSING_TIME : 0, { data: { Success: true, Ristorni } });
    },
  };
  const addVoucher = () => vouchers.push({ CreatedAt: `${vouchers.length}`, RemainingAmount: 20 });
  const spendAtAgency = () => {
    vouchers[0].RemainingAmount = Math.max(vouchers[0].RemainingAmount - 1, 0);
  };
  return { network, spent, told, responses, addVoucher, spendAtAgency };
};

/** Pays renewals and instalments in a random order, with faults. Returns what went wrong. */
const runSeries = async (seed: number) => {
  const pick = createRandom(seed);
  const { network, spent, told, responses, addVoucher, spendAtAgency } = createBackend(pick);
  const { shown } = mockNavigator({ top: 'Home' });
  const openApp = () => {
    const store = runWorkers(rootReducer, rootWatcher);
    return { ...store, phoneStorage: persistStore(store as unknown as Store) };
  };
  mockEndpoints(responses);
  localStorage.clear();
  let app = openApp();
  const does = (change: () => void, time = 5000) =>
    act(async () => {
      change();
      await jest.advanceTimersByTimeAsync(time);
    });
  const signIn = () =>
    does(() => {
      app.dispatch(getUserByUserCodeSuccessAction(customer));
      app.dispatch(getRefundsUserLoadingAction(customer));
    });
  /** The phone ends the app, and the customer opens it again. */
  const restart = async () => {
    app.phoneStorage.pause();
    app.dispatch(doLogout());
    app = openApp();
    await does(() => {});
    await signIn();
  };
  const log: string[] = [];
  const tried = new Set<string>();
  const paid = new Set<string>();

  const pay = async (policy: string) => {
    const isRenewal = policy.startsWith('renewal');
    const kind = isRenewal ? 'renewal' : 'instalment';
    tried.add(policy);
    const additionalInfo = { agenziaPolizza: '120', numPolizza: policy, importoTotaleTitolo: PREMIUM };
    const button = { type: isRenewal ? 'BTT_RINNOVO' : 'BTT_PAGA_RATA', additionalInfo };
    const record = {
      ...new AdditionalInfoModel(button, customer, policy),
      agency: { email: 'agency' } as AgencyModel,
    };
    app.dispatch(setAdditionalInfoSuccess(record));
    const screen = renderHook(() => useVoucher({ kind, record, premium: PREMIUM, isCurrent: true }), {
      wrapper: ({ children }: PropsWithChildren) => <Provider store={app}>{children}</Provider>,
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
    if (voucher().disableButton) await does(voucher().onRefundCheckboxClick);
    const { refund } = voucher();
    screen.unmount();
    const send = () =>
      app.dispatch(
        isRenewal
          ? sendMngQuotationLoading({ quotation: false, refund })
          : postInstallmentRequestLoading({ refund }),
      );
    const isInterrupted = network.hasFaults && pick(5) === 0;
    await does(
      () => {
        send();
        send();
      },
      isInterrupted ? 10 + pick(5 * RESPONSE_TIME) : undefined,
    );
    log.push(`${policy} with ${refund}: ${shown()}`);
    if (shown() === 'Success') {
      paid.add(policy);
      if (told[policy] !== Math.max(...(spent[policy] ?? []))) log.push(WRONG);
    }
    if (isInterrupted || shown() === 'LoadingModal') await restart();
  };

  await signIn();
  let policy = 'renewal 0';
  for (let step = 0; step < STEPS; step += 1) {
    if (pick(2)) policy = `${['renewal', 'instalment'][pick(2)]} ${pick(2)}`;
    const event = pick(10);
    if (event === 0) addVoucher();
    else if (event === 1) await does(() => app.dispatch(getRefundsUserLoadingAction(customer)));
    else if (event === 2) {
      await does(() => app.dispatch(doLogout()));
      await signIn();
    } else if (event === 3) await restart();
    else if (event === 4) spendAtAgency();
    else if (!paid.has(policy)) await pay(policy);
  }
  network.hasFaults = false;
  await does(() => {}, SETTLING_TIME);
  // Twice, because the first retry may find that the agency has spent a part of the chosen voucher.
  for (const one of [...tried, ...tried]) if (!paid.has(one)) await pay(one);
  if (paid.size < tried.size) log.push(LOCKED);
  // Registering a policy again after a voucher was spent on it would charge the full price.
  const isPaidAgain = Object.values(spent).some((amounts) => amounts.slice(0, -1).some(Boolean));
  return isPaidAgain || log.includes(WRONG) || log.includes(LOCKED) ? [{ seed, log, spent, told }] : [];
};

test('in any series of payments, none is registered again after its voucher was spent, the e-mails are right, and each can be retried', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const wrong = [];
  for (let seed = 1; seed <= SERIES; seed += 1) wrong.push(...(await runSeries(seed)));
  expect(wrong.slice(0, 3)).toEqual([]);
});
