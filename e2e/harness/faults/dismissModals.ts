import type { Page } from '@playwright/test';
import { waitForIdle } from '../waitForIdle';

/** Bottom layer first: modals, then alerts, which cover the whole app. */
const LAYERS = ['[aria-modal=true]:not([inert])', 'dialog[open]'];
const TIMEOUT = 10_000;

const findModals = async (page: Page) => {
  const layers = LAYERS.map((layer) => page.locator(layer).filter({ visible: true }).all());
  return (await Promise.all(layers)).flat();
};

export const readModals = async (page: Page) =>
  Promise.all((await findModals(page)).map((modal) => modal.innerText().catch(() => '')));

/** Whether the top modal changes or closes, by itself or by one of its buttons. */
const canLeave = async (page: Page) => {
  const before = (await readModals(page)).join();
  const hasMoved = async () => {
    await waitForIdle(page);
    return (await readModals(page)).join() !== before;
  };

  const start = Date.now();
  while (Date.now() - start < TIMEOUT) {
    const buttons = await (await findModals(page)).at(-1)?.getByRole('button', { disabled: false }).all();
    for (const button of buttons ?? []) {
      await button.click({ timeout: 3000 }).catch(() => {});
      if (await hasMoved()) return true;
    }
    await page.keyboard.press('Escape');
    if (await hasMoved()) return true;
  }
  return false;
};

/** Closes all modals as a customer would. Resolves to the text of a modal that can't be closed. */
export const dismissModals = async (page: Page) => {
  for (let most = 10; most > 0; most -= 1) {
    const modal = (await readModals(page)).at(-1);
    if (modal === undefined) return undefined;
    if (!(await canLeave(page))) return modal;
  }
  return undefined;
};
