/*
 * Walks through health refunds from a deep link: the explanation, the choice of a policy, and the
 * assistance company's pages in an iframe. The first walk covers when the explanation appears, and
 * both pages; the second covers recovery from a policy that fails to load. `seePage` recognises a
 * page by its address, which the framed page shows as text.
 */
import type { AppPage } from './harness/appPage';
import { signInToLusenta } from './harness/signInToLusenta';
import { walk } from './harness/walk';

const link = 'cvn://main/apri_sinistro_salute';
const EXPLAINED = /^Come funziona il servizio/;
const REFUND = 'Se hai sostenuto delle spese mediche puoi chiedere il rimborso';
const REFUNDS = 'Consulta le tue richieste';

/** The assistance company's page, which opens with the customer signed in. */
const seePage = (app: AppPage, page: string) =>
  app.page
    .frameLocator('iframe')
    .getByText(`https://test.ondavia.example:443/${page}`, { exact: true })
    .waitFor();

walk('health refunds are explained once, and can be requested and looked up', async ({ app }) => {
  await app.open({ link });
  await app.signIn('ilaria.grassi@example.it');
  await app.see(EXPLAINED);
  // Leaving the explanation with Back doesn't count as having read it: the same link shows it
  // again below, until "Ho capito" is pressed.
  await app.back();
  await app.see('Seleziona la polizza su cui vuoi il rimborso.');
  await app.back();
  await app.openDeepLink(link);
  await app.see(EXPLAINED);
  await app.press('Ho capito');

  await app.press('Salute Piena');
  await app.press(REFUND);
  await seePage(app, 'rimborsi/nuovo');
  await app.press('Indietro');
  await app.press(REFUNDS);
  await seePage(app, 'rimborsi');
  await app.press('Indietro');

  // Starts over and signs in the same customer. A policy can be pressed straight away, without
  // another "Ho capito".
  await app.open({ link });
  await app.signIn('ilaria.grassi@example.it');
  await app.press('Salute Estesa');
  await app.press(REFUND);
  await app.press(REFUNDS);
  await seePage(app, 'rimborsi');
});

walk('refunds can be opened again after their policy failed to load', async ({ app, backend }) => {
  await app.open({ company: '3', link });
  await signInToLusenta({ app, backend }, 'stefano.bassi@example.it');
  await app.press('Chiudi');
  // Set after the sign-in and just before the policy is pressed, so that the failure meets the
  // loading of its details. The number of failures is limited, because "Riprova" has to succeed in
  // the end.
  await backend.injectFault('GetDettaglioEstesoPolizza', { status: 500, times: 3 });
  await app.press('Salute Piena');
  await app.press('Riprova');
  await app.press(REFUND);
  await seePage(app, 'rimborsi/nuovo');
});
