import type { AppPage } from './harness/appPage';
import { walk } from './harness/walk';

/** Waits until the scrolling has come to rest. */
const scrollTo = async ({ page }: AppPage, text: string) => {
  await page.getByText(text).last().scrollIntoViewIfNeeded();
  await page.waitForTimeout(300);
};

/** Fails unless Home looks afterwards as it did before. */
const keepPlace = async (app: AppPage, policy: string, leaveAndComeBack: () => Promise<void>) => {
  const card = app.page.getByText(policy).filter({ visible: true }).first();
  const before = await card.boundingBox();
  await leaveAndComeBack();
  await card.waitFor();
  await app.page.waitForTimeout(1000);
  const after = await card.boundingBox();
  if (before?.y !== after?.y) throw new Error(`${policy} stood at ${before?.y}, and stands at ${after?.y}.`);
};

walk('whoever comes back finds Home as he left it', async ({ app }) => {
  await app.open();
  await app.signIn('renzo.barbieri@example.it');
  await app.finishTour();

  const savings = '134/1000001332';
  await app.press('Risparmio 8 polizze');
  await scrollTo(app, savings);
  await keepPlace(app, savings, async () => {
    await app.press(`Numero polizza: ${savings}`);
    await app.finishTour();
    await app.back();
  });
  await keepPlace(app, savings, async () => {
    await app.press('Menu');
    await app.press('Home');
  });

  const payment = 'Paga la Rata';
  await app.press('Casa 2 polizze');
  await scrollTo(app, payment);
  await keepPlace(app, payment, async () => {
    await app.press(payment);
    await app.see('Invia email di riepilogo');
    await app.back();
  });
});

walk(
  'policies that failed to load are asked for again, and nothing else of Home goes',
  async ({ app, backend }) => {
    await app.open();
    await app.see('Accedi');
    await backend.next('GetListaPolizze', { status: 500, times: 9 });
    await app.signIn();
    await app.see(/reperire le tue polizze$/);
    await app.press('OK');
    await app.press('OK');
    await app.finishTour();
    await app.see('Ciao Anna');
    await app.press('Riprova');
    await app.see('Guida Connessa');
    await app.press('Famiglia 0 polizze');
    await app.see('Nessuna polizza Famiglia');
  },
);
