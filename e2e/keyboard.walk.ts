/*
 * Walks through the login with the Tab key and compares the names of the focused elements with an
 * expected list. Backend calls are held to freeze the app in its waiting states, in which Tab must
 * reach nothing; after the release, the next layer is checked. When a page or an alert closes,
 * focus must be back on the button named in the check.
 */
import type { AppPage } from './harness/appPage';
import { walk } from './harness/walk';

const NOTHING = '';

/**
 * The callback runs in the page and can't see this module's constants, so `NOTHING` is passed in.
 * An `aria-label` takes precedence over the text.
 */
const readFocus = ({ page }: AppPage) =>
  page.evaluate((nothing) => {
    const { activeElement, body } = document;
    if (!activeElement || activeElement === body) return nothing;
    return activeElement.getAttribute('aria-label') ?? activeElement.textContent ?? nothing;
  }, NOTHING);

/** Returns the names of all elements that the Tab key focuses before it leaves the page. */
const pressTab = async (app: AppPage, reached: string[] = []): Promise<string> => {
  await app.page.keyboard.press('Tab');
  const name = await readFocus(app);
  // A name seen before ends the recursion, so focus that circles within an alert gives 'Ho capito'
  // once. Two neighbours with the same name would also end it.
  return name === NOTHING || reached.includes(name) ? reached.join() : pressTab(app, [...reached, name]);
};

const expectSame = (found: string, expected: string) => {
  if (found !== expected) throw new Error(`The keyboard is at "${found}", not at "${expected}"`);
};

walk(
  'the Tab key reaches only the topmost layer, and focus returns when it closes',
  async ({ app, backend }) => {
    await backend.injectFault('/loginEndpoint', { hold: true });
    await app.open();
    await app.see('Benvenuto');
    expectSame(await pressTab(app), NOTHING);
    await backend.release();

    await app.press('Password dimenticata?');
    await app.see('Recupero Password');
    expectSame(await pressTab(app), 'Indietro,Email,Codice fiscale/P.Iva');
    await app.type('Email', 'anna');
    await app.back();
    await app.see('Benvenuto');
    expectSame(await readFocus(app), 'Password dimenticata?');

    await backend.injectFault('token', { hold: true, status: 400 });
    await app.signIn();
    expectSame(await pressTab(app), NOTHING);
    await backend.release();
    await app.see('Ho capito');
    expectSame(await pressTab(app), 'Ho capito');
    await app.press('Ho capito');
    await app.waitUntilHidden('Ho capito');
    expectSame(await readFocus(app), 'Accedi');

    await app.signIn();
    await app.see('Benvenuto nell’app');
    expectSame(await pressTab(app), 'Prosegui tutorial');
  },
);
