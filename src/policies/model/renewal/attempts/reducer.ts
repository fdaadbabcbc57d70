import { clock } from '@/core/clock';
import { type ActionsOf, createReducer } from '@/core/createReducer';
import { toCents } from '../../refunds/calculateDiscount';
import type * as actions from './actions';
import { type Attempt, type AttemptsState, filterAttempts, noAttempts, type Voucher } from './state';

/** In ms. */
const MAX_AGE = 30 * 24 * 60 * 60 * 1000;

const countLeft = (vouchers: Voucher[]) =>
  vouchers.reduce((cents, { remainingAmount }) => cents + toCents(remainingAmount), 0);

/** Compares only the vouchers from before the payment: the customer may have got new ones since. */
const isSpent = ({ refund, vouchers }: NonNullable<AttemptsState['unsettled']>, latest: Voucher[]) => {
  const known = latest.filter(({ createdAt, offerTitle }) =>
    vouchers.some((voucher) => voucher.createdAt === createdAt && voucher.offerTitle === offerTitle),
  );
  return countLeft(vouchers) - countLeft(known) >= toCents(refund);
};

/** Ignores attempts that were removed meanwhile. */
const change = ({ byId }: AttemptsState, id: string, changes: (attempt: Attempt) => Partial<Attempt>) =>
  id in byId ? { byId: { ...byId, [id]: { ...byId[id], ...changes(byId[id]) } } } : {};

export const attemptsReducer = createReducer<AttemptsState, ActionsOf<typeof actions>>(noAttempts, {
  START_ATTEMPT: ({ id, kind, refund }, { byId, unsettled }) => {
    const earlier = id in byId ? byId[id] : undefined;
    const isCommitted = earlier && (earlier.accepted.length > 0 || unsettled?.id === id);
    if (isCommitted && (earlier.refund || !refund)) return {};
    return { byId: { ...byId, [id]: { id, kind, refund, accepted: [], startedAt: clock.now() } } };
  },

  // The first step of a payment spends its voucher.
  SEND_STEP: ({ id, step, vouchers }, { byId, unsettled }) => {
    const { refund, accepted } = byId[id];
    return { unsettled: refund && accepted.length === 0 ? { id, step, refund, vouchers } : unsettled };
  },
  END_STEP: ({ id, step, isAccepted }, state) => {
    if (isAccepted) return change(state, id, ({ accepted }) => ({ accepted: [...accepted, step] }));
    const { unsettled } = state;
    return unsettled?.id === id && unsettled.step === step ? { unsettled: undefined } : {};
  },
  SETTLE_ATTEMPT: (vouchers, state) => {
    const { unsettled } = state;
    if (!unsettled) return {};
    const { id, step } = unsettled;
    const settled = isSpent(unsettled, vouchers)
      ? change(state, id, ({ accepted }) => ({ accepted: [...new Set([...accepted, step])] }))
      : {};
    return { ...settled, unsettled: undefined };
  },

  FINISH_ATTEMPT: (id, state) => {
    if (state.byId[id].kind !== 'renewal')
      return { byId: filterAttempts(state.byId, (attempt) => attempt.id !== id) };
    // The renewal stays registered. Sending it again only repeats the e-mails.
    return change(state, id, ({ accepted }) => ({
      accepted: accepted.filter((step) => step !== 'agency'),
      isFinished: true,
    }));
  },
  KEEP_ATTEMPTS_OF: (owner, state) =>
    owner === state.owner
      ? { byId: filterAttempts(state.byId, ({ startedAt }) => clock.now() - startedAt < MAX_AGE) }
      : { ...noAttempts, owner, unsettled: undefined },
});
