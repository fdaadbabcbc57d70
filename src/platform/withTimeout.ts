/** Rejects after `timeout` milliseconds without a result. */
export const withTimeout = <Result>(promise: Promise<Result>, timeout: number) => {
  let timer: ReturnType<typeof setTimeout>;
  const timedOut = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error(`No response within ${timeout} ms`)), timeout);
  });
  // Clearing the timer keeps it from outliving a promise that settles first. A timeout doesn't
  // cancel the original work.
  return Promise.race([promise, timedOut]).finally(() => clearTimeout(timer));
};
