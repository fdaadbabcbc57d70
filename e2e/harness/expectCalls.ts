import type { BackendControl } from './backendControl';

/** So many calls of this path have come in until now. */
export const expectCalls = async (backend: BackendControl, path: string, count: number) => {
  const { length } = await backend.received(path);
  if (length !== count) throw new Error(`${path} was called ${length} times, not ${count}`);
};
