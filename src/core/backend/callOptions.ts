import type { Interrupt } from '@/core/workers/untilInterrupted';

export interface CallOptions {
  /** For a signed-in customer, unless told otherwise; without a session the gateway's key opens. */
  auth?: boolean;
  /** Gives the call up, as a logout always does. */
  interruptAction?: Interrupt;
  /** How often the call is made before its failure counts; see `getMaxAttempts`. */
  retries?: number;
  /** Reaches the backend in the demo too. */
  skipMock?: boolean;
  /** For the identity provider's own services. */
  useAccessToken?: boolean;
}
