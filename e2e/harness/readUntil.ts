import { setTimeout as wait } from 'node:timers/promises';

/** In ms. Only ends steps that would never end: a busy machine may take long. */
export const STEP_TIMEOUT = 120_000;

/** Reads a value repeatedly until it fits. Resolves to the last value, which doesn't fit after a timeout. */
export const readUntil = async <Value>(read: () => Promise<Value>, fits: (value: Value) => boolean) => {
  const end = Date.now() + STEP_TIMEOUT;
  let value = await read();
  while (!fits(value) && Date.now() < end) {
    await wait(100);
    value = await read();
  }
  return value;
};
