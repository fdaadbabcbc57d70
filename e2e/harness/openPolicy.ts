import type { AppPage } from './appPage';

/** From a list to the page of a policy, past the tour that greets its customer there. */
export const openPolicy = async (app: AppPage, name: string) => {
  await app.press(name);
  await app.finishTour();
};
