import { setImmediate } from 'node:timers';
import { getLoginUrlLoading, postLoginLoading } from '@/access/actions/login';
import { setMfaIsEnabledFromRemote } from '@/access/actions/secondFactor';
import { forwardTo, getUrl, mockBackend, send } from '@/core/backend/testing';
import { runWorkers } from '@/core/workers/testing';
import { setPreview } from '@/platform/preview';
import type { Fault } from '../../../dev/backend/interceptor';
import { createBackend } from '../../../dev/backend/createBackend';
import { LOCAL_PASSWORD, type Company } from '../../../dev/backend/people';
import { previewDocument } from '../../../dev/backend/preview/document';
import { listen } from '../../../dev/backend/testing';
import type { Message } from '../../../dev/backend/database';
import { rootReducer } from './rootReducer';
import { rootWatcher } from './rootWatcher';
import type { RootState } from './state';

const TIMEOUT = 20_000;

// The backend needs it, and a browser has none.
Object.assign(globalThis, { setImmediate });

/** The app's own store over a local backend, in real time. An earlier one's server remembers what was done. */
export const createTestStore = async (
  company: Company = '1',
  existingServer?: Awaited<ReturnType<typeof listen>>,
) => {
  const server = existingServer ?? (await listen(createBackend()));
  setPreview(previewDocument({ company }, server.url));
  const sent = mockBackend(forwardTo(server.url));
  const app = runWorkers(rootReducer, rootWatcher);

  /** Waits for what the state is to hold. */
  const waitForState = async <Wanted>(find: (state: RootState) => Wanted) => {
    for (const start = Date.now(); Date.now() - start < TIMEOUT;) {
      const found = find(app.getState());
      if (found) return found as Exclude<Wanted, false | null | undefined>;
      await new Promise((resolve) => setTimeout(resolve, 5));
    }
    throw new Error(`It never came: ${find}`);
  };

  return {
    ...app,
    until: waitForState,
    server,
    signIn: async (username: string) => {
      // An agent's number is the password, too.
      const password = username.includes('@') ? LOCAL_PASSWORD : username;
      // A login takes the password only, no text message.
      app.dispatch(setMfaIsEnabledFromRemote(false));
      app.dispatch(getLoginUrlLoading());
      await waitForState(({ auth }) => auth.loginUrl);
      app.dispatch(postLoginLoading({ username, password, mfa: false }));
    },
    /** How often this path was called. */
    countRequestsTo: (path: string) => sent.filter((call) => getUrl(call).endsWith(path)).length,
    /** What the next call of this path meets. */
    injectFault: (path: string, trouble: Omit<Fault, 'path'>) =>
      send(
        `${server.url}/dev/next`,
        'post',
        { 'content-type': 'application/json' },
        JSON.stringify({ path, ...trouble }),
      ),
    /** What customers and agencies have been sent. */
    messages: async () => (await send(`${server.url}/dev/messages`)).data as Message[],
    close: () => server.close(),
  };
};
