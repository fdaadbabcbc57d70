import type { SagaGenerator } from 'typed-redux-saga';
import type { ApiPath } from '@/core/backend/apiPaths';
import { fetchAnswer } from '@/core/backend/fetchAnswer';
import { withoutNulls } from '@/core/backend/withoutNulls';
import { decrypt } from '@/core/encryption/decrypt';
import { encrypt } from '@/core/encryption/encrypt';

/** Sends an encrypted question; resolves to the clear text of the answer, or to nothing when a call fails. */
export function* askEncrypted(apiPath: ApiPath, Data: string): SagaGenerator<string | undefined> {
  try {
    const answer = yield* fetchAnswer<{ Data?: string }>({ apiPath, params: { Data } }, { auth: false });
    return answer.Data && (yield* decrypt(answer.Data));
  } catch {
    return undefined;
  }
}

export function* ask(apiPath: ApiPath, question: object): SagaGenerator<string | undefined> {
  const encrypted = yield* encrypt(question);
  return encrypted && (yield* askEncrypted(apiPath, encrypted));
}

const parse = (text = ''): unknown => {
  try {
    return withoutNulls(JSON.parse(text));
  } catch {
    return undefined;
  }
};

export const readRecord = <Fields>(text?: string) => {
  const record = parse(text);
  return typeof record === 'object' && record ? (record as Partial<Fields>) : undefined;
};

export const readList = <Item>(text?: string) => {
  const list = parse(text);
  return Array.isArray(list) ? (list as Item[]) : undefined;
};
