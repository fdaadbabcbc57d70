/**
 * The app's only source of the current time. Tests replace `now`. While rendering, read it with `useToday` or
 * `useClock`: the React Compiler would keep an older time.
 */
export const clock = {
  now: () => Date.now(),
};
