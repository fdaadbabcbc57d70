/*
 * Walks through the agency's page as a customer, as an employee and after a failed load. The first
 * walk changes the contact person twice: one change is saved, the other fails and must leave the
 * saved one in place. Calls are counted at the backend, since the page alone can't show that
 * something was saved twice.
 */
import { expectCalls } from './harness/expectCalls';
import { walk } from './harness/walk';

const SAVE = 'UpdateClienteByCodCliente';

walk(
  "a link opens the agency's page, where the customer changes the contact person",
  async ({ app, backend }) => {
    await app.open({ link: 'cvn://main/la_tua_agenzia' });
    await app.signIn();
    await app.see('Milano Centro');
    await app.see('Lun-Ven 9:00-12:30 / 15:00-18:30');
    await app.see('Appuntamento telefonico');

    await app.press('Modifica');
    await app.type('Nome Referente', 'Chiara Riva');
    await app.type('Numero di telefono', '333 555 0177');
    // A double tap must save only once.
    await app.page.getByRole('button', { name: 'Salva' }).dblclick();
    await app.see('Chiara Riva');
    // The number was typed with spaces and is shown without them.
    await app.see('3335550177');
    // Must come before the next change, whose failing calls would count as well.
    await expectCalls(backend, SAVE, 1);

    // The fault covers three calls, so up to two repeated attempts by the app would fail too.
    await backend.injectFault(SAVE, { status: 500, times: 3 });
    await app.press('Modifica');
    await app.type('Nome Referente', 'Nessuno');
    await app.press('Salva');
    await app.see('Si è verificato un errore, si prega di riprovare più tardi');
    await app.press('OK');
    // The rejected name must not stay on the page: the contact person saved before is back.
    await app.see('Chiara Riva');
  },
);

walk("an employee sees no appointments and no contact person on the agency's page", async ({ app }) => {
  await app.open({ link: 'cvn://main/la_tua_agenzia' });
  await app.signIn('paola.serra@example.it');
  await app.see('Verona Centro');
  await app.see('Nessun numero salvato');
  // Waits for the absence only after texts of the loaded page have shown; on a page still loading
  // it would prove nothing.
  await app.waitUntilHidden('Prendi appuntamento');
});

walk("the agency's page loads the customer again if that has failed", async ({ app, backend }) => {
  // Set before the app opens, because the customer is loaded right after signing in. "Riprova"
  // then has to succeed without another sign-in.
  await backend.injectFault('GetClienteByCodiceCliente', { status: 500, times: 3 });
  await app.open({ link: 'cvn://main/la_tua_agenzia' });
  await app.signIn();
  await app.press('Riprova');
  await app.see('Milano Centro');
});
