import type { ReceivedCall, Fault } from '../../dev/backend/interceptor';
import type { Message } from '../../dev/backend/database';

export const createBackendControl = (url: string) => {
  const post = async (path: string, body: object = {}) => {
    const headers = { 'content-type': 'application/json' };
    await fetch(`${url}/dev/${path}`, { method: 'POST', headers, body: JSON.stringify(body) });
  };

  const get = async (path: string) => (await fetch(`${url}/dev/${path}`)).json();

  return {
    /** Requests received so far whose path contains this text. */
    received: (path = ''): Promise<ReceivedCall[]> => get(`received?path=${encodeURIComponent(path)}`),
    /** Text messages and e-mails sent so far. */
    messages: (): Promise<Message[]> => get('messages'),
    /**
     * Injects a fault into the next request of this path: an error, a delay, a lost connection or another
     * response.
     */
    injectFault: (path: string, fault: Omit<Fault, 'path'>) => post('next', { path, ...fault }),
    /** Lets requests with the fault `hold` continue. */
    release: () => post('release'),
    remoteConfig: (values: Record<string, string | number>) => post('remote-config', values),
    reset: () => post('reset'),
  };
};

export type BackendControl = ReturnType<typeof createBackendControl>;
