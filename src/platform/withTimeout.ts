/** Rejects after `timeout` milliseconds without a result. */
export const withTimeout = <Answer>(answer: Promise<Answer>, timeout: number) => {
  let timer: ReturnType<typeof setTimeout>;
  const tooLate = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error(`No answer came within ${timeout} ms`)), timeout);
  });
  return Promise.race([answer, tooLate]).finally(() => clearTimeout(timer));
};
