import { act, renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore as createStore, type UnknownAction } from 'redux';
import { idle } from '@/core/loadState';
import { UserModel } from '@/access/models/user';
import { AdditionalInfoModel } from '@/policies/model/additionalInfo/additionalInfo';
import { acceptStep, rejectStep, sendStep, startAttempt } from '@/policies/model/renewal/attempts/actions';
import { attemptsReducer } from '@/policies/model/renewal/attempts/reducer';
import { useVoucher } from './useVoucher';

const customer = (total?: string) => ({
  loads: {},
  campaigns: idle,
  user: { totalRefund: { commonRefunds: total }, refunds: { commonRefunds: total ? [{}] : [] } },
});

const record = new AdditionalInfoModel({ type: 'BTT_RINNOVO', additionalInfo: {} }, new UserModel({}), 'A');

/** Renders `useVoucher` for a premium of 245,10. `total` is the amount of the customer's vouchers. */
const open = (total?: string) => {
  const auth = (state = customer(total), action: { type: string; total?: string }) =>
    'total' in action ? customer(action.total) : state;
  const store = createStore(
    combineReducers({ auth, insurances: combineReducers({ attempts: attemptsReducer }) }),
  );
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  const payment = { kind: 'renewal', record, premium: '245,10', isCurrent: true } as const;
  const render = () =>
    renderHook((sent) => useVoucher({ ...payment, ...sent }), { wrapper, initialProps: { isSent: false } });
  const { result, rerender } = render();
  return {
    result,
    rerender,
    render,
    send: (...actions: UnknownAction[]) => act(() => actions.forEach(store.dispatch)),
    leave: (left?: string) => act(() => void store.dispatch({ type: '', total: left })),
    tick: () => act(() => result.current.onRefundCheckboxClick()),
    choose: (amount: string) => act(() => result.current.selectedDiscountChange('discount', amount)),
  };
};

test('only a selected voucher with an amount reduces the payment', () => {
  const { result, tick, choose } = open('300,00');
  tick();
  expect(result.current).toMatchObject({ disableButton: true, refund: undefined, discount: '245,10' });
  choose('240,00');
  const lowered = { disableButton: false, refund: '240,00', discount: '5,10' };
  expect(result.current).toMatchObject({ ...lowered, remainingDiscount: '60,00' });
  tick();
  expect(result.current).toMatchObject({ disableButton: false, refund: undefined, discount: '245,10' });
  tick();
  expect(result.current).toMatchObject(lowered);
  choose('245,10');
  expect(result.current).toMatchObject({ installmentPrizeZero: true, remainingDiscount: '54,90' });
});

test('vouchers that load late are offered, but not an amount that another payment has spent', () => {
  const { result, leave, tick, choose } = open();
  expect(result.current).toMatchObject({ isRefundAvailable: false, availableDiscounts: [] });
  leave('300,00');
  expect(result.current).toMatchObject({ isRefundAvailable: true, total: '300,00' });
  tick();
  choose('240,00');
  leave('60,00');
  expect(result.current).toMatchObject({ disableButton: true, refund: undefined, discount: '245,10' });
});

test('without the vouchers that were ticked, the full price can be paid', () => {
  const { result, leave, tick, choose } = open('300,00');
  tick();
  choose('240,00');
  leave();
  const fullPrice = { disableButton: false, refund: undefined, discount: '245,10' };
  expect(result.current).toMatchObject({ isRefundAvailable: false, ...fullPrice });
});

test('a payment that was sent still shows the vouchers as they were', () => {
  const { result, rerender, leave, tick, choose } = open('300,00');
  tick();
  choose('240,00');
  rerender({ isSent: true });
  leave('60,00');
  expect(result.current).toMatchObject({ total: '300,00', remainingDiscount: '60,00', discount: '5,10' });
});

const started = startAttempt('renewal', record, '240,00');
const { id } = started.payload;

test.each([
  ['was rejected can be changed', [rejectStep(id, 'event')], false],
  ['was sent stays chosen, also on a new screen', [acceptStep(id, 'event')], true],
  ['may have been sent can still be changed', [], false],
])('a voucher that %s', (_, response, isFixed) => {
  const { result, render, send, leave, tick, choose } = open('300,00');
  tick();
  choose('240,00');
  send(started, sendStep(id, 'event', []));
  send(...response);
  expect(result.current.isFixed).toBe(isFixed);
  leave('60,00');
  expect(render().result.current).toMatchObject(
    isFixed ? { isFixed, discount: '5,10', refund: '240,00', remainingDiscount: undefined } : { isFixed },
  );
});
