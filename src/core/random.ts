/** The app's only source of random numbers. Tests replace `next` (from 0 to below 1). */
export const random = {
  next: () => Math.random(),
};
