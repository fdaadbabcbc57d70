/** The app's one clock: tests set it by replacing `now`. */
export const clock = {
  now: () => Date.now(),
};
