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

const TIMEOUT = 50_000;

// Needed by the local backend, but missing in jsdom.
Object.assign(globalThis, { setImmediate });

/** The app's store with a local backend, in real time. Pass the `server` of an earlier store to keep its data. */
export const createTestStore = async (
  company: Company = '1',
  existingServer?: Awaited<ReturnType<typeof listen>>,
) => {
  const server = existingServer ?? (await listen(createBackend()));
  setPreview(previewDocument({ company }, server.url));
  const sent = mockBackend(forwardTo(server.url));
  const app = runWorkers(rootReducer, rootWatcher);

  /** Resolves to the first truthy result of `find`. */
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
      // Agents use their number as the password.
      const password = username.includes('@') ? LOCAL_PASSWORD : username;
      // Switches mfa off: no SMS code is needed.
      app.dispatch(setMfaIsEnabledFromRemote(false));
      app.dispatch(getLoginUrlLoading());
      await waitForState(({ auth }) => auth.loginUrl);
      app.dispatch(postLoginLoading({ username, password, mfa: false }));
    },
    countRequestsTo: (path: string) => sent.filter((call) => getUrl(call).endsWith(path)).length,
    /** Makes the next call of this path fail or respond as given. */
    injectFault: (path: string, fault: Omit<Fault, 'path'>) =>
      send(
        `${server.url}/dev/next`,
        'post',
        { 'content-type': 'application/json' },
        JSON.stringify({ path, ...fault }),
      ),
    /** Messages sent to customers and agencies. */
    messages: async () => (await send(`${server.url}/dev/messages`)).data as Message[],
    close: () => server.close(),
  };
};
