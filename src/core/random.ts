/** The app's one source of chance: tests set it by replacing `next` (0 up to, not including, 1). */
export const random = {
  next: () => Math.random(),
};
