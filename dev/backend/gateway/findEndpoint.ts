import { throwHttpError } from '../httpError';
import type { Endpoints } from './endpoint';

const trim = (path: string) => path.replace(/^\/+|\/+$/g, '');

/** Finds the endpoint whose path a call starts with, and the segments after it. */
export const findEndpoint = (table: Endpoints, calledPath: string) => {
  const path = trim(calledPath);
  const isUnder = (own: string) => `${path}/`.startsWith(`${trim(own)}/`);
  const [own, endpoint] = Object.entries(table).find(([candidate]) => isUnder(candidate)) ?? [];
  if (!own || !endpoint) return throwHttpError(404, `The local backend has no ${path}.`);
  const rest = trim(path.slice(trim(own).length));
  return { endpoint, segments: rest.split('/').filter(Boolean) };
};
