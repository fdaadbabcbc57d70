import type { Page } from '@playwright/test';

/**
 * Waits until the page stops changing, and its fonts and images are loaded. Endless changes, such as a
 * countdown, are ignored after a timeout.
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
  // The page may close or reload in the meantime.
  await settling.catch(() => {});
};
