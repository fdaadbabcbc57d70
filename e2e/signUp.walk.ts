import type { AppPage } from './harness/appPage';
import { walk } from './harness/walk';

const PASSWORD = 'Nuova2026!';

const fillCredentials = async (app: AppPage) => {
  await app.see('Le tue credenziali');
  await app.type('Telefono', '3331112223');
  await app.type('Crea password', PASSWORD);
  await app.press('Crea account');
  await app.see('Il tuo account è quasi pronto');
  await app.press('Ho capito');
};

walk('a customer whose e-mail the agency knows signs up, then signs in', async ({ app }) => {
  await app.open();
  await app.press('Registrati');
  await app.type('Inserisci Email', 'elena.marchetti@example.it');
  await app.type('Inserisci Codice fiscale/P.Iva', 'MRCLNE69H61F839O');
  await app.press('Continua');
  await fillCredentials(app);
  await app.signIn('elena.marchetti@example.it', PASSWORD);
  await app.see('Ciao Elena');
});

walk('a minor can sign up by policy number only with permission', async ({ app }) => {
  await app.open();
  await app.press('Registrati');
  await app.press('clicca qui per registrarti con il numero della tua polizza');
  await app.press('Inserisci manualmente');
  await app.type('Inserisci Numero polizza', '134/100000081');
  await app.type('Inserisci Codice fiscale/P.Iva', 'FRRLCA15R62L781K');
  await app.press('Continua');
  await app.see(/appartiene ad un minorenne/);
  await app.press('Ho capito');

  await app.type('Inserisci Numero polizza', '120/100000071');
  await app.type('Inserisci Codice fiscale/P.Iva', 'BNCTMS14C09F205W');
  await app.press('Continua');
  await app.type('Email', 'tommaso@example.it');
  await fillCredentials(app);
  await app.signIn('tommaso@example.it', PASSWORD);
  await app.see('Ciao Tommaso');
});

walk('a mistyped e-mail can be corrected after identification by policy number', async ({ app }) => {
  await app.open();
  await app.press('Registrati');
  await app.type('Inserisci Email', 'elena@exmple.it');
  await app.type('Inserisci Codice fiscale/P.Iva', 'MRCLNE69H61F839O');
  await app.press('Continua');
  await app.press('Utilizza il tuo numero di polizza');
  await app.type('Inserisci Numero polizza', '120/100000061');
  await app.press('Continua');
  await app.see('Le tue credenziali');
  const email = app.page.getByRole('textbox', { name: 'Email' }).last();
  if ((await email.inputValue()) !== 'elena@exmple.it') throw new Error('The typed e-mail is not shown');
  await app.type('Email', 'elena@example.it');
  await fillCredentials(app);
  await app.signIn('elena@example.it', PASSWORD);
  await app.see('Ciao Elena');
});
