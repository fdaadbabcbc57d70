import type { BackendControl } from './backendControl';
import { readUntil } from './readUntil';

/** Waits until this path has received this number of requests. Fails if it has received more. */
export const expectCalls = async (backend: BackendControl, path: string, count: number) => {
  const { length } = await readUntil(
    () => backend.received(path),
    (calls) => calls.length >= count,
  );
  if (length !== count) throw new Error(`${path} was called ${length} times, not ${count}`);
};
