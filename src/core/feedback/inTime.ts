const PATIENCE = 3000;

/** A feedback service that doesn't answer counts as one that fails, so that nobody waits for it. */
export const inTime = async (answer: Promise<void>) => {
  let timer: ReturnType<typeof setTimeout>;
  const tooLate = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('The feedback service does not answer.')), PATIENCE);
  });
  await Promise.race([answer, tooLate]).finally(() => clearTimeout(timer));
};
