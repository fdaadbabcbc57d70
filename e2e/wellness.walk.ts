import type { AppPage } from './harness/appPage';
import { expectCalls } from './harness/expectCalls';
import { signInToLusenta } from './harness/signInToLusenta';
import { walk } from './harness/walk';

const REPORTS = 'wellness/messages';

/** The carousel on Home renders copies of this card that can't be pressed. */
const pressCard = ({ page }: AppPage) =>
  page.getByText('Attiva il servizio').and(page.locator(':not([inert] *)')).click();

const join = async (app: AppPage) => {
  await pressCard(app);
  await app.see(/^Come funziona/);
  await app.page.getByText(/^Acconsento a tutte/).click({ position: { x: 5, y: 5 } });
  await app.press('Attiva');
};

walk(
  'a customer joins the wellness programme and sees their points after a rejected report',
  async ({ app, backend }) => {
    await backend.injectFault(REPORTS, { status: 401 });
    await app.open();
    await app.signIn('vera.conte@example.it');
    await app.finishTour();
    await join(app);
    await join(app);
    await app.see('286');
    await expectCalls(backend, REPORTS, 2);
  },
);

walk('an iPhone without step data opens the settings, then shows the points', async ({ app, backend }) => {
  // iPads don't count steps.
  await app.open({ company: '3', os: 'ios', tablet: '', health: 'missing' });
  await signInToLusenta({ app, backend }, 'aldo.riva@example.it');
  await app.finishTour();
  await join(app);
  await app.see(/^Non sono riuscito a leggere alcun dato/);
  await app.press('Vai alle impostazioni');
  await app.press('Consenti');
  await app.see('286');
});

walk(
  'a phone without a health app offers to install one, and the rules can be read first',
  async ({ app }) => {
    await app.open({ health: 'missing' });
    await app.signIn('vera.conte@example.it');
    await app.finishTour();
    await join(app);
    await app.see(/^Sembra tu non abbia Health Connect/);
    await app.see('Scarica Health Connect');
    await app.press('Annulla');
    await app.press('regolamento');
    await app.page.locator('iframe').waitFor();
    await app.press('Indietro');
    await app.press('Attiva');
    await app.see(/^Sembra tu non abbia/);
  },
);
