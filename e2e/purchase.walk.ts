import type { AppPage } from './harness/appPage';
import { signInToLusenta } from './harness/signInToLusenta';
import { waitForIdle } from './harness/waitForIdle';
import { walk } from './harness/walk';

const ENCRYPTION = 'EncryptAES';

/** The carousel is circular: the last update comes before the first. It ignores keys while it moves. */
const turnUpdates = async ({ page }: AppPage, key: 'ArrowLeft' | 'ArrowRight') => {
  const updates = page.getByRole('slider', { name: 'Elemento scrollabile' }).last();
  const seen = await updates.getAttribute('aria-valuenow');
  await updates.press(key);
  await updates.and(page.locator(`:not([aria-valuenow="${seen}"])`)).waitFor();
};

/** The carousel renders copies of this card that can't be pressed. */
const openVouchers = ({ page }: AppPage, value: string) =>
  page.getByRole('button', { name: `Voucher del valore di: ${value}` }).click();

walk("a purchase is completed on the company's site", async ({ app, backend }) => {
  await app.open();
  await app.signIn('silvia.leone@example.it');
  await app.finishTour();
  await app.see(/Hai ottenuto 5 punti/);
  await app.press('Chiudi');
  // Skips the card with the points for walking.
  await turnUpdates(app, 'ArrowLeft');
  await turnUpdates(app, 'ArrowLeft');
  const policy = app.page.getByRole('group', { name: 'N. polizza: 120/100000177 Premio: 1.240,80 €' });
  const finish = policy.getByRole('button', { name: "Concludi l'acquisto" });

  await backend.injectFault(ENCRYPTION, { body: {} });
  await Promise.all([app.page.waitForResponse(new RegExp(ENCRYPTION)), finish.click()]);
  await waitForIdle(app.page);
  await finish.dblclick();
  const site = app.page.frameLocator('iframe');
  await site.getByRole('heading', { name: '/sites/corvena/' }).waitFor();
  await site.getByRole('term').getByText('app', { exact: true }).waitFor();
  await app.press('Indietro');
  await finish.waitFor();

  const texts = (await backend.received(ENCRYPTION)).map(({ params }) => String(params.Data));
  const purchases = texts.filter((text) => text.includes('TIPOBOTTONE=BTT_RIPR_EMISSIONE'));
  if (purchases.length !== 2) throw new Error(`Encrypted were ${texts.join()}`);
});

walk('vouchers of both types show their value and details', async ({ app, backend }) => {
  await app.open({ company: '3' });
  await signInToLusenta({ app, backend }, 'nora.ferrante@example.it');
  await app.finishTour();
  await openVouchers(app, '115,00 €');
  await app.see('Dettaglio del tuo Premio Speciale');
  await app.back();
  await turnUpdates(app, 'ArrowRight');
  await openVouchers(app, '300,00 €');
  await app.see('Dettaglio del tuo Bonivel');
});
