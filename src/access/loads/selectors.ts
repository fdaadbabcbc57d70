import type { UnknownAction } from 'redux';
import type { RootState } from '@/core/state';
import { type LoadName, loads } from './loads';
import { isLate } from './reducer';

const names = Object.keys(loads) as LoadName[];

/** The vouchers are requested last: each of these requests needs the response of the one before. */
export const voucherLoads = ['contractKeys', 'initiatives', 'campaigns', 'vouchers'] as const;

export const hasLoadFailed = ({ auth }: RootState, name: LoadName) => auth.loads[name]?.isPending === false;

/** Whether this action reports an error of a load that had failed before. */
export const isRetryError = ({ auth }: RootState, { type }: UnknownAction) =>
  names.some((name) => loads[name][1] === type && auth.loads[name]?.hasFailedBefore);

/** False if the request is late. Depends on the current time: don't call it while rendering. */
export const isLoadPending = ({ auth }: RootState, name: LoadName) => {
  const request = auth.loads[name];
  return request !== undefined && request.isPending && !isLate(request);
};

/** Requests that have failed, or whose response may be lost. Don't call it while rendering. */
export const getRetries = (state: RootState, wanted: readonly LoadName[] = names) =>
  wanted.flatMap((name) => {
    const request = state.auth.loads[name];
    return !request || isLoadPending(state, name) ? [] : [request.action];
  });
