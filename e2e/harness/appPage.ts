import type { Locator, Page } from '@playwright/test';
import type { PreviewPermissions } from '@/platform/preview';
import type { PreviewOptions } from '../../dev/backend/preview/document';
import { LOCAL_PASSWORD } from '../../dev/backend/people';

export interface DevicePreset extends PreviewOptions {
  size: { width: number; height: number };
}

export const devicePresets = {
  phone: { size: { width: 390, height: 844 } },
  smallPhone: { size: { width: 320, height: 568 }, fontScale: '2' },
  tablet: { size: { width: 1024, height: 1366 }, tablet: 'true' },
} satisfies Record<string, DevicePreset>;

const pressable = ['button', 'link', 'tab', 'checkbox', 'radio', 'switch', 'menuitem'] as const;

const visible = (locator: Locator) => locator.filter({ visible: true });

export const createAppPage = (
  page: Page,
  url: string,
  { size, ...pose }: DevicePreset = devicePresets.phone,
) => {
  /** The last visible match: a modal comes after the screen that it covers. */
  const top = (locator: Locator) => visible(locator).last();

  const toPress = (name: string) =>
    pressable.reduce(
      (found, role) => found.or(page.getByRole(role, { name, exact: true })),
      page.getByText(name, { exact: true }),
    );

  /** Playwright waits for disabled buttons, but would click on the text inside a disabled picker. */
  const enabled = page.locator(':not([aria-disabled=true] *)');

  const field = (label: string) =>
    page.getByRole('textbox', { name: label }).or(page.getByPlaceholder(label));

  const app = {
    page,
    /** Starts the app, optionally by a deep link. */
    open: async (start: PreviewOptions & { link?: string } = {}) => {
      await page.setViewportSize(start.tablet ? devicePresets.tablet.size : size);
      await page.goto(`${url}/?${new URLSearchParams({ ...pose, ...start })}`);
    },
    openDeepLink: (link: string) =>
      page.evaluate((detail) => window.dispatchEvent(new CustomEvent('url', { detail })), link),
    see: (text: string | RegExp) => top(page.getByText(text)).waitFor(),
    waitUntilHidden: (text: string | RegExp) =>
      page.getByText(text).filter({ visible: true }).first().waitFor({ state: 'hidden' }),
    /** Waits for a text in an embedded site. The backend's mock sites show their path and parameters. */
    seeInIframe: (text: string) => page.frameLocator('iframe').getByText(text).waitFor(),
    press: (name: string) => top(toPress(name).and(enabled)).click(),
    type: async (label: string, text: string) => {
      // The format of an amount changes when its field gets the focus.
      await top(field(label)).focus();
      await top(field(label)).fill(text);
    },
    /** Picks an image in the browser's file chooser. */
    pickFile: async (name: string, button = 'Aggiungi allegato') => {
      await app.press(button);
      const [chooser] = await Promise.all([page.waitForEvent('filechooser'), app.press('Sfoglia')]);
      await chooser.setFiles({ name, mimeType: 'image/jpeg', buffer: Buffer.alloc(1000) });
    },
    /** Attaches an image to a form, and waits until the form lists it. */
    attach: async (name: string, button?: string) => {
      await app.pickFile(name, button);
      await app.see(name);
    },
    /** Changes permissions as the phone's settings do, then returns to the app. */
    setPermissions: (permissions: Partial<PreviewPermissions>) =>
      page.evaluate((detail) => {
        window.dispatchEvent(new CustomEvent('permissions', { detail }));
        document.dispatchEvent(new Event('visibilitychange'));
      }, permissions),
    /** Android's hardware button. */
    back: () => page.keyboard.press('Escape'),
    signIn: async (email = 'anna.bianchi@example.it', password = LOCAL_PASSWORD) => {
      await app.type('Inserisci Email', email);
      await app.type('Inserisci Password', password);
      await app.press('Accedi');
    },
    /** Completes the guided tour that opens at the first visit. */
    finishTour: async () => {
      const progress = await top(page.getByText(/^1\/\d$/)).innerText();
      const steps = Number(progress.split('/')[1]);
      for (let step = 1; step <= steps; step += 1) {
        await app.see(`${step}/${steps}`);
        await app.press(step < steps ? 'Continua' : 'Fine');
      }
    },
  };
  return app;
};

export type AppPage = ReturnType<typeof createAppPage>;
