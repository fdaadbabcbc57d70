import type { SagaGenerator } from 'typed-redux-saga';
import type { ApiPath } from '@/core/backend/apiPaths';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { withoutNulls } from '@/core/backend/withoutNulls';
import { decrypt } from '@/core/encryption/decrypt';
import { encrypt } from '@/core/encryption/encrypt';

/** Resolves to the decrypted response, or to `undefined` if a request fails. */
export function* sendCiphertext(apiPath: ApiPath, Data: string): SagaGenerator<string | undefined> {
  try {
    const response = yield* fetchOrThrow<{ Data?: string }>({ apiPath, params: { Data } }, { auth: false });
    return response.Data && (yield* decrypt(response.Data));
  } catch {
    return undefined;
  }
}

export function* callEncrypted(apiPath: ApiPath, question: object): SagaGenerator<string | undefined> {
  const encrypted = yield* encrypt(question);
  return encrypted && (yield* sendCiphertext(apiPath, encrypted));
}

const parse = (text = ''): unknown => {
  try {
    return withoutNulls(JSON.parse(text));
  } catch {
    return undefined;
  }
};

export const parseRecord = <Fields>(text?: string) => {
  const record = parse(text);
  return typeof record === 'object' && record ? (record as Partial<Fields>) : undefined;
};

export const parseList = <Item>(text?: string) => {
  const list = parse(text);
  return Array.isArray(list) ? (list as Item[]) : undefined;
};
