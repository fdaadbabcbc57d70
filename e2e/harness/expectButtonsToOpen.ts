import type { AppPage } from './appPage';

/**
 * Each button must open a page with this text, which isn't on the current page, and "back" must return from
 * it.
 */
export const expectButtonsToOpen = async (app: AppPage, places: [button: string, place: string][]) => {
  for (const [button, place] of places) {
    await app.press(button);
    await app.see(place);
    await app.back();
    await app.waitUntilHidden(place);
  }
};
