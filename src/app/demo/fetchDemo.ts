import { call, type SagaGenerator } from 'typed-redux-saga';
import { TRY_LATER } from '@/access/login/loginErrors';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { getTestFiles, isLusentaBuild } from '@/core/configuration/native';
import type { MockData } from '@/core/demo/state';
import { decryptText } from '@/platform/decryption';
import { getDownloadAddress } from '@/platform/thirdParty/cloudFiles';

type Demo = { mockData: MockData } | { failure: string };

/** Downloads the demo data, for authorised agents only. */
export function* fetchDemo(agentId: string): SagaGenerator<Demo> {
  try {
    const { key, iv, ...files } = yield* call(getTestFiles);
    const [agentsFile, dataFile] = isLusentaBuild()
      ? [files.agentsLSN, files.dataLSN]
      : [files.agentsCVN, files.dataCVN];

    const read = function* <Content>(file: string): SagaGenerator<Content> {
      const apiPath = yield* call(getDownloadAddress, file);
      const text = yield* fetchOrThrow<string>({ apiPath }, { skipMock: true });
      return JSON.parse(yield* call(decryptText, text, key, iv));
    };

    const agents = yield* read<string[]>(agentsFile);
    if (!agents.includes(agentId)) return { failure: 'Utente non valido.' };

    const mockData = yield* read<MockData | null>(dataFile);
    return mockData ? { mockData } : { failure: TRY_LATER };
  } catch {
    return { failure: 'Documento non trovato.' };
  }
}
