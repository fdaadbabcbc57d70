import type { SagaGenerator } from 'typed-redux-saga';

/** Resolves to the encrypted text, or to nothing when the backend could not encrypt. */
export declare function encrypt(data: string | object): SagaGenerator<string | undefined>;
