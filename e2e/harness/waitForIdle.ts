import type { Page } from 'playwright-core';

/**
 * Waits until nothing moves in the page any more and its fonts and pictures are there. One that never keeps
 * still, such as a countdown, is left after a while.
 */
export const waitForIdle = async (page: Page) => {
  const settling = page.evaluate(async () => {
    await new Promise<void>((resolve) => {
      let still = setTimeout(resolve, 600);
      new MutationObserver(() => {
        clearTimeout(still);
        still = setTimeout(resolve, 600);
      }).observe(document, { subtree: true, childList: true, characterData: true, attributes: true });
      setTimeout(resolve, 3000);
    });
    const movements = document
      .getAnimations()
      .filter(({ effect }) => effect?.getComputedTiming().endTime !== Infinity)
      .map(({ finished }) => finished);
    const pictures = Array.from(document.images, (picture) => picture.decode());
    await Promise.allSettled([document.fonts.ready, ...movements, ...pictures]);
  });
  // A page that is being left has nothing to wait for.
  await settling.catch(() => {});
};
