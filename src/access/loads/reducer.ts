import type { UnknownAction } from 'redux';
import { clock } from '@/core/clock';
import { MAX_WAIT } from '@/core/maxWait';
import { type LoadName, loads } from './loads';

interface Request {
  action: UnknownAction;
  sentAt: number;
  isPending: boolean;
  /** In ms. A retry doesn't replace the request before this time. Longer for each slow request that was replaced. */
  maxWait: number;
  /** Stays true during a retry. */
  hasFailed: boolean;
}

/** The requests that have no response yet, or have failed. */
export type LoadsState = Partial<Record<LoadName, Request>>;

const rows = Object.entries(loads) as [LoadName, string[]][];

export const loadsReducer = (state: LoadsState = {}, action: UnknownAction): LoadsState => {
  const row = rows.find(([, types]) => types.includes(action.type));
  if (!row) return state;

  const [name, [request, error]] = row;
  const { [name]: earlier, ...others } = state;
  if (action.type === request) {
    const hasFailed = earlier?.hasFailed ?? false;
    const maxWait = earlier?.isPending ? 2 * earlier.maxWait : MAX_WAIT;
    return { ...others, [name]: { action, sentAt: clock.now(), isPending: true, maxWait, hasFailed } };
  }
  if (action.type !== error) return others;
  return earlier ? { ...others, [name]: { ...earlier, isPending: false, hasFailed: true } } : state;
};
