import { ClientType } from '@/access/models/clientType';
import type { UserModel } from '@/access/models/user';
import type { Press } from './press';

/** Name and fiscal code (or VAT number) of the customer, for the agency that gets the payment. */
export const getPayer = ({ clientType, ...user }: UserModel) =>
  clientType === ClientType.physicalPerson
    ? { name: [user.name, user.lastName].filter(Boolean).join(' '), fiscalCode: user.fiscalCode }
    : { name: user.displayName, fiscalCode: user.pIva };

/** Reason for payment that the customer enters in the transfer. */
export const getCausal = ({ user, info }: Press) => `${getPayer(user).name}, ${info.numPolizza ?? ''}`;
