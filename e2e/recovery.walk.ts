import { walk } from './harness/walk';

walk('a forgotten password is replaced by one sent by e-mail', async ({ app, backend }) => {
  await app.open();
  await app.press('Password dimenticata?');
  await app.type('Inserisci Email', 'anna.bianchi@example.it');
  await app.type('Inserisci Codice fiscale/P.Iva', 'BNCNNA84D52F205K');
  await app.page.keyboard.press('Tab');
  await app.press('Invia richiesta');
  await app.see('Controlla la tua casella di posta');
  await app.press('Ho capito');
  await app.back();

  const [{ text }] = await backend.messages();
  await app.signIn('anna.bianchi@example.it', text.split(': ')[1]);
  await app.see('Ciao Anna');
});

walk('a customer changes the e-mail to sign in with', async ({ app }) => {
  await app.open({ company: '3' });
  await app.press("Vuoi cambiare l'email con cui accedi?");
  await app.type('Inserisci Codice fiscale/P.Iva', 'RNLSRA93T45G224Y');
  await app.type('Inserisci Numero polizza', '310/300000021');
  await app.press('Continua');
  await app.type('Inserisci Email', 'sara@example.it');
  await app.press('Conferma');
  await app.see(/sara@example\.it/);
  await app.press('Ho capito');
  await app.back();
  await app.signIn('sara@example.it');
  await app.see('La tua App ancora più sicura!');
});
