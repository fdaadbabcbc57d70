import type { UnknownAction } from 'redux';
import { clock } from '@/core/clock';
import { MAX_WAIT } from '@/core/maxWait';
import { type LoadName, loads } from './loads';

interface Request {
  action: UnknownAction;
  sentAt: number;
  isPending: boolean;
  /** In ms. A retry replaces the request only after this time. Doubles when that happens. */
  maxWait: number;
  /** True after the first error, also during a retry. */
  hasFailedBefore: boolean;
}

/** The requests that have no response yet, or have failed. */
export type LoadsState = Partial<Record<LoadName, Request>>;

const rows = Object.entries(loads) as [LoadName, string[]][];

/** Whether a request has been pending for so long that its response may be lost. */
export const isLate = ({ isPending, sentAt, maxWait }: Request) =>
  // The absolute time, because the phone's clock may have been set back since.
  isPending && Math.abs(clock.now() - sentAt) >= maxWait;

const startRequest = (action: UnknownAction, earlier?: Request): Request => ({
  action,
  sentAt: clock.now(),
  isPending: true,
  maxWait: earlier && isLate(earlier) ? 2 * earlier.maxWait : MAX_WAIT,
  hasFailedBefore: earlier?.hasFailedBefore ?? false,
});

export const loadsReducer = (state: LoadsState = {}, action: UnknownAction): LoadsState => {
  const row = rows.find(([, types]) => types.includes(action.type));
  if (!row) return state;

  const [name, [request, error]] = row;
  const { [name]: earlier, ...others } = state;
  if (action.type === request) return { ...others, [name]: startRequest(action, earlier) };
  if (action.type !== error) return others;
  return earlier ? { ...others, [name]: { ...earlier, isPending: false, hasFailedBefore: true } } : state;
};
