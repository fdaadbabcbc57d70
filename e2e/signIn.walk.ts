import { recoverPasswordInDemo } from './harness/recoverPasswordInDemo';
import { walk } from './harness/walk';

walk('a Corvena customer signs in and out', async ({ app }) => {
  await app.open();
  await app.signIn('anna.bianchi@example.it', 'wrong');
  await app.see('Username/password errate, controlla i tuoi dati.');
  await app.press('Ho capito');

  await app.signIn('anna.bianchi@example.it');
  await app.see('Ciao Anna');
  await app.finishTour();

  await app.press('Profilo');
  await app.press('Esci');
  await app.press('Conferma');
  await app.see('Benvenuto');
  await app.signIn('marco.ferri@example.it');
  await app.see('Ciao Marco');
});

walk('a Lusenta customer signs in with a code sent by text message', async ({ app, backend }) => {
  await app.open({ company: '3' });
  await app.signIn('giulia.conti@example.it');
  await app.see(/\+39\*{7}301/);

  const [{ text }] = await backend.messages();
  const [correlation, code] = text.split('-');
  await app.see(`${correlation} -`);
  await app.type('Inserisci codice', '000000');
  await app.press('Invia');
  await app.see('Il codice inserito non è corretto');
  await app.see('Hai ancora a disposizione 2 tentativi');

  // The code's field has the focus.
  await app.page.keyboard.type(`${code.slice(0, -1)}0`);
  // A tap on any box puts the caret behind the last digit.
  await app.page.getByRole('textbox').click({ position: { x: 20, y: 26 } });
  await app.page.keyboard.press('Backspace');
  await app.page.keyboard.type(code.slice(-1));
  await app.press('Invia');
  await app.see('Ciao Giulia');
});

walk("password recovery in the demo doesn't bypass the text message code", async ({ app }) => {
  await app.open({ company: '3' });
  await app.signIn('giulia.conti@example.it');
  await app.see('Il passcode è:');
  await app.press('Indietro');

  await recoverPasswordInDemo(app);
  await app.see('Benvenuto');

  await app.press('Accedi');
  await app.see('Il passcode è:');
});

walk('a customer without a phone number for the codes adds one', async ({ app, backend }) => {
  await app.open({ company: '3' });
  await app.signIn('sara.rinaldi@example.it');
  await app.see('La tua App ancora più sicura!');
  await app.type('Numero di telefono', '3331112223');
  // A double tap must not send the number before the customer has confirmed it.
  await app.page.getByRole('button', { name: 'Continua' }).dblclick();
  await app.see('+393331112223');
  await app.press('Invia');
  await app.see('Il passcode è:');

  const [{ to, text }] = await backend.messages();
  if (to !== '+393331112223') throw new Error(`The code went to ${to}`);
  await app.type('Inserisci codice', text.split('-')[1]);
  await app.press('Invia');
  await app.see('Ciao Sara');
});

walk('a wrong phone number can be corrected before the first code is entered', async ({ app, backend }) => {
  await app.open({ company: '3' });
  await app.signIn('sara.rinaldi@example.it');
  await app.type('Numero di telefono', '335 555 0399');
  await app.press('Continua');
  await app.see('+393355550399');
  await app.press('Invia');

  await app.press('Vuoi modificare il numero?');
  await app.type('Numero di telefono', '335 555 0302');
  await app.press('Modifica');
  await app.see('Numero modificato con successo');
  await app.back();
  await app.see('Inserisci codice');

  const { to, text } = (await backend.messages()).at(-1)!;
  if (to !== '+393355550302') throw new Error(`The code went to ${to}`);
  await app.type('Inserisci codice', text.split('-')[1]);
  await app.press('Invia');
  await app.see('Ciao Sara');
});

walk('a customer who saved the credentials signs in by Face ID', async ({ app }) => {
  await app.open({ biometry: 'FaceID' });
  await app.signIn();
  await app.press('Si');
  await app.see('Ciao Anna');
  await app.open({ biometry: 'FaceID' });
  await app.see('Autenticati per accedere.');
  await app.press('Conferma');
  await app.see('Ciao Anna');
});
