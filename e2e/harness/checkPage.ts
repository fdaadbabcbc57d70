import type { Observer } from './observer';

/** Fails a walk whose page reports an error. */
export const checkPage: Observer = async ({ errors }) => ({
  end: async () => {
    if (errors.length > 0) throw new Error(`The page reported errors:\n${errors.join('\n')}`);
  },
});
