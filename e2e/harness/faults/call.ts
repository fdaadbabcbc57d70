import { isDeepStrictEqual } from 'node:util';
import type { ReceivedCall } from '../../../dev/backend/interceptor';

/** A backend call that each run of its walk makes. */
export interface Call {
  name: string;
  /** The walk's step before the call. */
  step: string;
  /** A regular expression, because some paths contain IDs. */
  path: string;
  /** Number of calls with the same path before this one. */
  earlier: number;
  /** Number of identical calls in the walk. */
  times: number;
}

const ID = /^(\d{6,}|[\da-f-]{36})$/;
const VERSION = /^v?\d/;

const toPattern = (path: string) => {
  const segments = path.split('/').map((segment) => (ID.test(segment) ? '[^/]+' : segment));
  return `${segments.join('/')}$`;
};

const toName = (path: string) =>
  path.split('/').findLast((segment) => !ID.test(segment) && !VERSION.test(segment)) ?? path;

export const isSameCall = (one: ReceivedCall, other: ReceivedCall) =>
  one.path === other.path && isDeepStrictEqual(one.params, other.params);

export const describeCall = (received: ReceivedCall[], index: number, step: string): Call => {
  const call = received[index];
  const path = toPattern(call.path);
  return {
    name: toName(call.path),
    step,
    path,
    earlier: received.slice(0, index).filter((other) => toPattern(other.path) === path).length,
    times: received.filter((other) => isSameCall(other, call)).length,
  };
};

export const findCall = (received: ReceivedCall[], { path, earlier }: Call) =>
  received.filter((call) => new RegExp(path).test(call.path)).at(earlier);
