/** The app's only source of the current time. Tests replace `now`. */
export const clock = {
  now: () => Date.now(),
};
