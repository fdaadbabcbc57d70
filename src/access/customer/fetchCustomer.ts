import type { SagaGenerator } from 'typed-redux-saga';
import type { ApiParams } from '@/core/backend/apiParams';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import type { ClientRecord } from '../models/clientRecord';
import { UserModel } from '../models/user';

const isPerson = ({ clientCode, displayName, fiscalCode, pIva }: UserModel) =>
  Boolean(clientCode || displayName || fiscalCode || pIva);

/** Throws if the response has no customer. */
export function* fetchCustomer(apiParams: ApiParams): SagaGenerator<UserModel> {
  const found = new UserModel(yield* fetchOrThrow<ClientRecord>(apiParams));
  if (!isPerson(found)) throw new Error('The response has no customer');
  return found;
}
