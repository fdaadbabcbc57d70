import { openService } from './harness/openService';
import { signInToLusenta } from './harness/signInToLusenta';
import { walk } from './harness/walk';

walk('the health network opens for the policies that include it', async ({ app }) => {
  await app.open({ link: 'cvn://main/tabs/servizi' });
  await app.signIn('vera.conte@example.it');
  await app.press('Il servizio per la tua salute');
  await app.press('Benessere Incompleto');
  await app.see('Si è verificato un errore. Riprova più tardi');
  await app.press('Ho capito');
  await app.press('Benessere da Attivare');
  await app.press('Vai in agenzia');
  await app.see('Prendi appuntamento');
  await app.back();
  await app.press('Benessere Vicino');
  await app.seeInIframe('iniziative');
});

walk('a policy opens its telemedicine service and the health network', async ({ app, backend }) => {
  await app.open({ company: '3', link: 'cvn://main/polizza/4' });
  await signInToLusenta({ app, backend }, 'aldo.riva@example.it');
  await openService(app, 'Benessere Vicino', 'Benessere Vicino');
  await app.seeInIframe('appcall/view');
  // Web pages ignore the back button.
  await app.back();
  await app.press('Indietro');
  await app.press('Il servizio per la tua salute');
  await app.seeInIframe('iniziative');
});

walk('medical records open after the customer consents', async ({ app }) => {
  await app.open({ link: 'cvn://main/telemedicina' });
  await app.signIn('vera.conte@example.it');
  await app.press('Ho capito');
  await app.press('Consulta la tua cartella clinica');
  await app.page.getByText(/^Autorizzo/).click();
  await app.press('informativa privacy');
  await app.page.getByRole('img', { name: /privacy/i }).waitFor();
  await app.back();
  await app.press('Procedi');
  await app.seeInIframe('/sites/medical/External/corvena.aspx');
});
