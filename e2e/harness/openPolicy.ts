import type { AppPage } from './appPage';

/** Opens a policy from a list, and completes the tour of its page. */
export const openPolicy = async (app: AppPage, name: string) => {
  await app.press(name);
  await app.finishTour();
};
