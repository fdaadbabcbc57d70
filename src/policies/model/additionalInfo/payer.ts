import { ClientType } from '@/access/models/clientType';
import type { UserModel } from '@/access/models/user';
import type { Press } from './press';

/** The customer as agencies know whoever pays them. */
export const getPayer = ({ clientType, ...user }: UserModel) =>
  clientType === ClientType.physicalPerson
    ? { name: [user.name, user.lastName].filter(Boolean).join(' '), fiscalCode: user.fiscalCode }
    : { name: user.displayName, fiscalCode: user.pIva };

/** What the customer writes into a transfer. */
export const getCausal = ({ user, info }: Press) => `${getPayer(user).name}, ${info.numPolizza ?? ''}`;
