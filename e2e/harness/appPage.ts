import type { Locator, Page } from 'playwright-core';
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
  /** The topmost of those that show: a modal lies after what it covers. */
  const top = (locator: Locator) => visible(locator).last();

  const toPress = (name: string) =>
    pressable.reduce(
      (found, role) => found.or(page.getByRole(role, { name, exact: true })),
      page.getByText(name, { exact: true }),
    );

  const field = (label: string) =>
    page.getByRole('textbox', { name: label }).or(page.getByPlaceholder(label));

  const app = {
    page,
    /** Starts the app, as a link does if there is one. */
    open: async (start: PreviewOptions & { link?: string } = {}) => {
      await page.setViewportSize(start.tablet ? devicePresets.tablet.size : size);
      await page.goto(`${url}/?${new URLSearchParams({ ...pose, ...start })}`);
    },
    openDeepLink: (link: string) =>
      page.evaluate((detail) => window.dispatchEvent(new CustomEvent('url', { detail })), link),
    see: (text: string | RegExp) => top(page.getByText(text)).waitFor(),
    waitUntilHidden: (text: string | RegExp) =>
      page.getByText(text).filter({ visible: true }).first().waitFor({ state: 'hidden' }),
    /** What a site in the app was opened with; the backend's own sites tell. */
    seeInIframe: (text: string) => page.frameLocator('iframe').getByText(text).waitFor(),
    press: (name: string) => top(toPress(name)).click(),
    type: async (label: string, text: string) => {
      // An amount reads otherwise while it is edited.
      await top(field(label)).focus();
      await top(field(label)).fill(text);
    },
    /** Picks a picture in the browser's own chooser. */
    pickFile: async (name: string, button = 'Aggiungi allegato') => {
      await app.press(button);
      const [chooser] = await Promise.all([page.waitForEvent('filechooser'), app.press('Sfoglia')]);
      await chooser.setFiles({ name, mimeType: 'image/jpeg', buffer: Buffer.alloc(1000) });
    },
    /** Attaches a picture to a form that lists it. */
    attach: async (name: string, button?: string) => {
      await app.pickFile(name, button);
      await app.see(name);
    },
    /** As in the phone's settings, from which the customer comes back. */
    setPermissions: (permissions: Partial<PreviewPermissions>) =>
      page.evaluate((detail) => {
        window.dispatchEvent(new CustomEvent('permissions', { detail }));
        document.dispatchEvent(new Event('visibilitychange'));
      }, permissions),
    /** The hardware button of Android. */
    back: () => page.keyboard.press('Escape'),
    signIn: async (email = 'anna.bianchi@example.it', password = LOCAL_PASSWORD) => {
      await app.type('Inserisci Email', email);
      await app.type('Inserisci Password', password);
      await app.press('Accedi');
    },
    /** Goes through the guided tour that greets a customer. */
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
