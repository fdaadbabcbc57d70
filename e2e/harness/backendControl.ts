import type { ReceivedCall, Trouble } from '../../dev/backend/calls';

export const createBackendControl = (url: string) => {
  const post = async (path: string, body: object = {}) => {
    const headers = { 'content-type': 'application/json' };
    await fetch(`${url}/dev/${path}`, { method: 'POST', headers, body: JSON.stringify(body) });
  };

  return {
    /** The calls so far whose path has this part. */
    received: async (path = ''): Promise<ReceivedCall[]> => {
      const response = await fetch(`${url}/dev/received?path=${encodeURIComponent(path)}`);
      return response.json();
    },
    /** What the next call of this path meets: a refusal, a delay, a dropped connection, another answer. */
    next: (path: string, trouble: Omit<Trouble, 'path'>) => post('next', { path, ...trouble }),
    remoteConfig: (values: Record<string, string | number>) => post('remote-config', values),
    reset: () => post('reset'),
  };
};

export type BackendControl = ReturnType<typeof createBackendControl>;
