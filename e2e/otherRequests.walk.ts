/*
 * Sends a free-text request about a savings policy, then checks that only this kind of request is
 * blocked while the others still open. It then moves to a second policy and compares the choices
 * offered there.
 */
import { closePolicy } from './harness/changeForm';
import { openService } from './harness/openService';
import { walk } from './harness/walk';

const CHOICE = 'Seleziona una richiesta';

walk('savings can be changed by their own forms while a free-text request is pending', async ({ app }) => {
  await app.open({ link: 'cvn://main/polizza/2' });
  await app.signIn('renata.orsini@example.it');
  await openService(app, 'Domani Sicuro', 'Altre richieste');
  await app.see('Variazione premio ricorrente');
  await app.press('Altro');
  await app.type('Inserisci la tua richiesta', 'Vorrei una copia della polizza');
  await app.press('Invia richiesta');
  await app.see('Richiesta inviata correttamente');
  await app.press('Ho capito');
  await app.see(CHOICE);
  // A disabled button marks the pending request; a second one of the same kind can't be started.
  await app.page.getByRole('button', { name: 'Altro', disabled: true }).waitFor();
  await app.press('Modifica beneficiario');
  await app.press('Chiudi');
  // Closing the form asks for confirmation first, and "Elimina" leads back to the choice.
  await app.press('Elimina');
  await app.see(CHOICE);
  await app.back();
  await app.press('Altre richieste');
  await app.see(CHOICE);

  // A policy with a single premium has no recurring premium to change.
  await app.back();
  await app.see('Gestisci la tua polizza');
  await closePolicy(app);
  await app.press('Domani Unico');
  await app.press('Gestisci la tua polizza');
  await app.press('Altre richieste');
  // Shows that the choices are rendered, without which the check for the hidden one would prove
  // nothing.
  await app.see('Modifica beneficiario');
  await app.waitUntilHidden('Variazione premio ricorrente');
});
