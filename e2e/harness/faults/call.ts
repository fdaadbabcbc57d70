import { isDeepStrictEqual } from 'node:util';
import type { ReceivedCall } from '../../../dev/backend/interceptor';

/** One call to the backend, as every run of its walk makes it. */
export interface Call {
  name: string;
  /** What the customer did before. */
  step: string;
  /** A pattern, for some paths have the ids of what they are about. */
  path: string;
  /** How many calls of this path come before it. */
  earlier: number;
  /** How often the walk makes this very call. */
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
