import type { AppPage } from './appPage';

/** Each button leads to a page with this text, which the one that it is on hasn't, and "back" leaves it again. */
export const expectButtonsToOpen = async (app: AppPage, places: [button: string, place: string][]) => {
  for (const [button, place] of places) {
    await app.press(button);
    await app.see(place);
    await app.back();
    await app.waitUntilHidden(place);
  }
};
