import type { SagaGenerator } from 'typed-redux-saga';

/** Resolves to the clear text, or to nothing when the backend could not decrypt. */
export declare function decrypt(data: string): SagaGenerator<string | undefined>;
