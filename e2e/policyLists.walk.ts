/*
 * Follows customers through the lists of current and archived policies, the refresh of all
 * policies and a form that asks for a policy. A walk opens the app by a link, signs in and waits
 * for a text of the loaded screen before it acts on it. Faults apply to calls made after they are
 * set, so each one is injected just before the step whose request it should hit.
 */
import { openPhoneCallForm } from './harness/openPhoneCallForm';
import { openRoute } from './harness/openRoute';
import { signInToLusenta } from './harness/signInToLusenta';
import { walk } from './harness/walk';

const LIST = 'GetListaPolizze';
const REFRESH = 'Aggiorna i dati visualizzati';

walk('a link opens a long list of car policies, which open their pages and payments', async ({ app }) => {
  await app.open({ link: 'cvn://main/polizza/0' });
  await app.signIn('renzo.barbieri@example.it');
  await app.see('Veicoli e viaggi');
  await app.press('Paga la Rata');
  await app.see('Invia email di riepilogo');
  await app.back();
  // Playwright refuses to click when a locator matches several elements, so hidden matches are
  // dropped and the first visible one is taken.
  await app.page.getByText('Guida Connessa').filter({ visible: true }).first().click();
  await app.finishTour();
  await app.back();
  // Wheel events go to whatever lies under the mouse, so the pointer has to be over the list
  // before it can scroll.
  await app.page.mouse.move(100, 300);
  await app.page.mouse.wheel(0, 20_000);
  await app.see('RENAULT CLIO');
});

walk('a category without policies and an empty archive say so', async ({ app }) => {
  await app.open({ link: 'cvn://main/polizza/6' });
  await app.signIn('davide.gallo@example.it');
  await app.see('Nessuna polizza Casa');
  await app.openDeepLink('cvn://main/archivio_polizze');
  await app.see('Non hai polizze scadute');
});

walk('a list of policies that failed to load can be loaded again', async ({ app, backend }) => {
  await app.open({ link: 'cvn://main/polizza/6' });
  // This comes before the sign-in because the lists are requested after it. The failures have to
  // be used up before Riprova is pressed, or the retry would fail as well.
  await backend.injectFault(LIST, { status: 500, times: 9 });
  await app.signIn();
  await app.see(/reperire le tue polizze$/);
  await app.see(/reperire le tue polizze non in vigore$/);
  // The current policies and those no longer in force fail separately, each with its own message,
  // so there are two messages to close.
  await app.press('OK');
  await app.press('OK');
  await app.press('Riprova');
  await app.see('Casa Protetta');
});

walk('a form keeps its text while the customer chooses a policy for it', async ({ app }) => {
  await app.open({ link: 'cvn://main/polizza/0' });
  await app.signIn();
  await app.see('Veicoli e viaggi');
  await openPhoneCallForm(app);
  await app.type('Descrivi brevemente la tua richiesta', 'La mia casa');
  await app.press('Scegli la tua polizza -');
  await app.press('Casa Protetta');
  await app.see('120/');
  // What was typed is the value of a field and not text on the page, so app.see can't be relied on
  // and the field itself is read.
  const notes = await app.page.getByLabel('Descrivi brevemente la tua richiesta').last().inputValue();
  if (notes !== 'La mia casa') throw new Error(`The form says "${notes}".`);
  await app.back();
  await app.see('Veicoli e viaggi');
});

walk('the archive shows one category or all', async ({ app, backend }) => {
  await app.open({ company: '3', link: 'cvn://main/archivio_polizze' });
  await signInToLusenta({ app, backend }, 'teresa.longo@example.it');
  await app.see('Archivio polizze non in vigore');
  await app.press('Tutte le categorie');
  await app.press('Risparmio');
  // The archive starts with all categories, so the choice has worked once a heading of another
  // category is gone.
  await app.waitUntilHidden('Veicoli e viaggi');
});

walk('all policies can be refreshed, also after an error', async ({ app, backend }) => {
  await app.open({ link: 'cvn://main/polizza/0' });
  await app.signIn();
  await app.see('Veicoli e viaggi');
  await openRoute(app.page, 'refreshInsurancesModal');
  // The list has loaded by now, so these failures hit the refresh and not the screen behind it.
  await backend.injectFault(LIST, { status: 500, times: 3 });
  await app.press('Aggiorna');
  await app.see('Non è stato possibile aggiornare la tua posizione.');
  await app.press('Chiudi');

  await openRoute(app.page, 'refreshInsurancesModal');
  // Holding the response keeps the refresh in progress until release, so the progress text can't
  // disappear before it is checked.
  await backend.injectFault(LIST, { hold: true });
  await app.press('Aggiorna');
  await app.see('Questa operazione di aggiornamento');
  await backend.release();
  await app.see('la Tua posizione è stata aggiornata correttamente');
  await app.press('Ok');
  await app.waitUntilHidden(REFRESH);
});
