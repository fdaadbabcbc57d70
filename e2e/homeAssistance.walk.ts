/*
 * Requests a craftsman through home assistance by two routes: from the list of services, and from
 * a home policy. Both fill in the same form, go on to a summary and send the request. The first
 * walk also edits the summary and meets a refusal, the second interrupts the form with a deep
 * link.
 */
import { openService } from './harness/openService';
import { signInToLusenta } from './harness/signInToLusenta';
import { walk } from './harness/walk';

const SERVICE = 'Assistenza casa';
const PROFESSIONAL = 'Selezione professionista';
const REASON = 'Nessun fabbro è disponibile';
const SENT = 'Richiesta inviata correttamente';

walk('a locksmith is requested from the services, with a photo of the door', async ({ app, backend }) => {
  await app.open({ link: 'cvn://main/tabs/servizi' });
  await app.signIn('vera.conte@example.it');
  await app.press(SERVICE);
  await app.see('Come funziona il servizio assistenza casa?');
  await app.press('Ho capito');
  await app.press('Casa Protetta');
  await app.press(PROFESSIONAL);
  await app.press('Fabbro');
  await app.type('Descrivi il problema', 'La porta non si chiude');
  await app.type('Inserisci il numero di telefono', '3355550131');
  await app.attach('porta.jpg', 'Allega foto');
  await app.press('Continua');

  // Goes from the summary back to the description, to change what was entered before.
  await app.press('Causale di attivazione');
  await app.type('Descrivi il problema', 'La porta non si apre');
  await app.press('Continua');
  await app.see('La porta non si apre');
  // The photo was attached before the description was changed, and must outlast that change.
  await app.see('porta.jpg');
  // A refusal in the body of the response, not a failed request. `REASON` is passed in here and
  // must appear on the screen word for word.
  await backend.injectFault('SendMailAssistenzaCasa', {
    body: { Success: false, DescrizioneErrore: REASON },
  });
  await app.press('Invia richiesta');
  await app.see(REASON);
  await app.press('Ho capito');
  // Sends again from where the refusal left the customer, with nothing entered a second time.
  await app.press('Invia richiesta');
  await app.see(SENT);
  await app.press('Ho capito');
  await app.see('Nuova richiesta di assistenza');
});

walk('a plumber is requested from a home policy', async ({ app, backend }) => {
  await app.open({ company: '3', link: 'cvn://main/polizza/6' });
  await signInToLusenta({ app, backend }, 'aldo.riva@example.it');
  await openService(app, 'Casa Protetta', SERVICE);
  await app.press(PROFESSIONAL);
  await app.press('Idraulico');
  await app.type('Descrivi il problema', 'Perde il lavandino');
  // Opens the same service while its form is half filled. The app asks first, and after "Continua
  // modifica" only the phone number is still typed: the description must have been kept.
  await app.openDeepLink('cvn://main/assistenza_casa');
  await app.press('Continua modifica');
  await app.type('Inserisci il numero di telefono', '3355550131');
  await app.press('Continua');
  await app.press('Invia richiesta');
  await app.see(SENT);
  await app.back();
  await app.see('Altri servizi');
});
