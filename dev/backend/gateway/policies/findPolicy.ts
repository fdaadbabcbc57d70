import type { Person } from '../../people';
import { throwHttpError } from '../../httpError';
import type { Policy } from '../../samples/policies/policies';

/** Finds a policy among the customer's own. */
export const findPolicy = ({ policies }: Person, isMeant: (policy: Policy) => boolean) =>
  policies.find(isMeant) ?? throwHttpError(404, 'Polizza non trovata.');

export const findNumberedPolicy = (person: Person, number: string) =>
  findPolicy(person, ({ record }) => record.NumeroPolizza === number);

export const hasKey =
  (key: string) =>
  ({ record }: Policy) =>
    record.ChiavePolizza === key;

/**
 * The services of MiddlewareDevice expect keys that are URL-encoded twice: "/" and "+" would cut them short.
 */
export const readKey = (text: string) =>
  /[/+]/.test(text) ? throwHttpError(400, 'La chiave non è codificata.') : decodeURIComponent(text);
