import type { UnknownAction } from 'redux';
import { clock } from '@/core/clock';
import { type LoadName, loads } from './loads';

interface Request {
  action: UnknownAction;
  sentAt: number;
  isPending: boolean;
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
    return { ...others, [name]: { action, sentAt: clock.now(), isPending: true, hasFailed } };
  }
  if (action.type !== error) return others;
  return earlier ? { ...others, [name]: { ...earlier, isPending: false, hasFailed: true } } : state;
};
