import type { getRefundsUserSuccess } from '@/access/actions/campaigns';
import type { getUserByUserCodeSuccessAction } from '@/access/actions/customer';
import { clock } from '@/core/clock';
import { type ActionsOf, createReducer } from '@/core/createReducer';
import type * as actions from './actions';
import { isStillProcessed, settle } from './settle';
import { type Attempt, type AttemptsState, filterAttempts, noAttempts } from './state';

type Action =
  | ActionsOf<typeof actions>
  | ReturnType<typeof getUserByUserCodeSuccessAction>
  | ReturnType<typeof getRefundsUserSuccess>;

/** In ms. */
const MAX_AGE = 30 * 24 * 60 * 60 * 1000;

const change = ({ byId }: AttemptsState, id: string, changes: Partial<Attempt>) => ({
  byId: { ...byId, [id]: { ...byId[id], ...changes } },
});

export const attemptsReducer = createReducer<AttemptsState, Action>(noAttempts, {
  // A customer who signs in again can finish a payment. Another one must not find it.
  GET_USER_BY_CODE_USER_SUCCESS: ({ clientCode: owner }, state) =>
    owner === state.owner
      ? { byId: filterAttempts(state.byId, ({ startedAt }) => clock.now() - startedAt < MAX_AGE) }
      : { ...noAttempts, owner },

  START_ATTEMPT: ({ id, kind, refund }, { byId }) => {
    const earlier = id in byId ? byId[id] : undefined;
    const isCommitted = earlier && (earlier.accepted.length > 0 || earlier.unsettled);
    if (isCommitted && (earlier.refund || !refund || isStillProcessed(earlier))) return {};
    return { byId: { ...byId, [id]: { id, kind, refund, accepted: [], startedAt: clock.now() } } };
  },
  FINISH_ATTEMPT: (id, state) => {
    const { kind, accepted } = state.byId[id];
    if (kind !== 'renewal') return { byId: filterAttempts(state.byId, (attempt) => attempt.id !== id) };
    // The renewal stays registered. Sending it again only repeats the e-mails.
    return change(state, id, { accepted: accepted.filter((step) => step !== 'agency'), isFinished: true });
  },

  // The first step of a payment registers it, and spends its voucher.
  SEND_STEP: ({ id, step, vouchers }, state) => {
    const { refund, accepted } = state.byId[id];
    if (accepted.length > 0) return {};
    const unsettled = { step, vouchers, sentAt: clock.now() };
    return {
      ...change(state, id, { unsettled }),
      areVouchersOutdated: state.areVouchersOutdated || Boolean(refund),
    };
  },
  ACCEPT_STEP: ({ id, step }, state) =>
    change(state, id, { unsettled: undefined, accepted: [...state.byId[id].accepted, step] }),
  REJECT_STEP: ({ id, step }, state) => {
    const { unsettled, refund, accepted } = state.byId[id];
    return {
      // A pending step already counts as accepted if its voucher was spent elsewhere meanwhile.
      ...change(state, id, { unsettled: undefined, accepted: accepted.filter((other) => other !== step) }),
      areVouchersOutdated: state.areVouchersOutdated && !(unsettled && refund),
    };
  },
  LOSE_STEP: (id, state) => {
    const { unsettled } = state.byId[id];
    return unsettled ? change(state, id, { unsettled: { ...unsettled, failedAt: clock.now() } }) : {};
  },
  // The vouchers that are left tell whether a step without a response was accepted.
  GET_REFUNDS_USER_SUCCESS: ({ refunds, requestedAt }, state) => {
    const vouchers = [...refunds.commonRefunds, ...refunds.specialRefunds];
    const settled = Object.entries(state.byId).map(
      ([id, attempt]) => [id, settle(attempt, vouchers, requestedAt)] as const,
    );
    return {
      byId: Object.fromEntries(settled),
      areVouchersOutdated: settled.some(([, { unsettled, refund }]) => unsettled && refund),
    };
  },
});
