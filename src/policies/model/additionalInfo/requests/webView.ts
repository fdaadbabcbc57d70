import { getTimestamp } from '@/core/formatters/dates';
import type { Press } from '../press';

/** The backend encrypts these texts: nothing in them is encoded before. */
const join = (members: Record<string, string | number | undefined>) =>
  Object.entries(members)
    .map(([name, value]) => `${name}=${value ?? ''}`)
    .join('&');

/** Leads to the page where a purchase is concluded. */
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

/** Leads to the page where a policy is renewed, as it is or as the sale proposal has it. */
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
