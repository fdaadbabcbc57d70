import { getTimestamp } from '@/core/formatters/dates';
import type { Press } from '../press';

/** Doesn't URL-encode the values: the backend encrypts the whole text. */
const join = (members: Record<string, string | number | undefined>) =>
  Object.entries(members)
    .map(([name, value]) => `${name}=${value ?? ''}`)
    .join('&');

/** Parameters of the web page where a purchase is completed. */
export const getPurchaseText =
  ({ type, user, key }: Press) =>
  () =>
    join({
      CODICECLIENTE: user.clientCode,
      TIPOBOTTONE: type,
      POLIZZA: key,
      TIPOPOLIZZA: 'IN_EMISSIONE',
      TIMESTAMP: getTimestamp(false),
    });

/** Parameters of the web page where a policy is renewed, as it is or with the sale proposal. */
export const getRenewalText =
  ({ type, user, key }: Press) =>
  (isSaleProposal = false) =>
    join({
      CODICECLIENTE: user.clientCode,
      POLIZZA: key,
      TV: isSaleProposal ? 1 : 0,
      TIPOBOTTONE: type,
      TIPOPOLIZZA: 'FULL',
      TIMESTAMP: getTimestamp(false),
    });
