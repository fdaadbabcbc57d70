import type { Page } from '@playwright/test';

const TIMEOUT = 8000;

/** Finds spinners and skeletons by their endless animations. Resolves to the texts next to them. */
const readLoading = (page: Page) =>
  page.evaluate(() =>
    document.getAnimations().flatMap(({ effect }) => {
      const target = effect instanceof KeyframeEffect ? effect.target : null;
      if (!target || effect?.getComputedTiming().endTime !== Infinity || !target.checkVisibility()) return [];
      const { left, top, width, height } = target.parentElement!.getBoundingClientRect();
      const seen = document.elementFromPoint(left + width / 2, top + height / 2);
      if (!seen || !(seen.contains(target) || target.parentElement!.contains(seen))) return [];
      let around: HTMLElement | null = target.parentElement;
      while (around && !around.innerText.trim()) around = around.parentElement;
      return [around?.innerText.trim().replace(/\s+/g, ' ').slice(0, 60) ?? ''];
    }),
  );

/** Finds spinners that still show when all calls must have ended. */
export const findEndlessSpinners = async (page: Page) => {
  const start = Date.now();
  let loading = await readLoading(page);
  while (loading.length > 0 && Date.now() - start < TIMEOUT) {
    await page.waitForTimeout(500);
    loading = await readLoading(page);
  }
  return [...new Set(loading)];
};
