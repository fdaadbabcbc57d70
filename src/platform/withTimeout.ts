/** An answer that hasn't come after so many milliseconds is a failure, so that nobody waits for ever. */
export const withTimeout = <Answer>(answer: Promise<Answer>, patience: number) => {
  let timer: ReturnType<typeof setTimeout>;
  const tooLate = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error(`No answer came within ${patience} ms`)), patience);
  });
  return Promise.race([answer, tooLate]).finally(() => clearTimeout(timer));
};
