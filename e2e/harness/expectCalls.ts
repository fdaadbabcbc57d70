import type { BackendControl } from './backendControl';

/** Fails unless this path has received exactly this number of requests so far. */
export const expectCalls = async (backend: BackendControl, path: string, count: number) => {
  const { length } = await backend.received(path);
  if (length !== count) throw new Error(`${path} was called ${length} times, not ${count}`);
};
