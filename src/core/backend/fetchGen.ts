import type { SagaGenerator } from 'typed-redux-saga';
import type { ApiParams } from './apiParams';

export declare function fetchGen<Answer = unknown>(
  apiParams: ApiParams,
  auth?: boolean,
  interruptAction?: string,
  retries?: number,
  skipMock?: boolean,
  useAccessToken?: boolean,
): SagaGenerator<Answer | 'TOKENEXPIRED' | undefined>;
