import type { Interrupt } from '@/core/workers/untilInterrupted';

export interface CallOptions {
  /** Also accepts a web page, which otherwise counts as an error. */
  acceptsWebPage?: boolean;
  /** True by default. Without a session, calls send the gateway's key instead of a token. */
  auth?: boolean;
  /** Cancels the call. A logout always does. */
  interruptAction?: Interrupt;
  /** Maximum number of attempts; see `getMaxAttempts` for the default. */
  retries?: number;
  /** Calls the backend in demo mode too. */
  skipMock?: boolean;
  /** Sends the access token, which the identity provider's own services expect. */
  useAccessToken?: boolean;
}
