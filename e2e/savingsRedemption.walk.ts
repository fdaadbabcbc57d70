import { canConfirm, choose, expectMessage } from './harness/changeForm';
import { openService } from './harness/openService';
import { signInToLusenta } from './harness/signInToLusenta';
import { walk } from './harness/walk';

const IBAN = 'IT60X0542811101000000123456';

walk('a part of the savings is paid out', async ({ app, backend }) => {
  await app.open({ link: 'cvn://main/polizza/2' });
  await app.signIn('renata.orsini@example.it');
  await openService(app, 'Domani Sicuro', 'Riscatto');
  await choose(app, 'Tipologia di riscatto', 'Parziale');
  await app.type('IBAN', IBAN.slice(1));
  await app.attach('carta.jpg', 'Allega documento identità del contraente');
  await choose(app, 'Attività lavorativa', 'Dipendente altra azienda');
  await choose(app, 'Dettaglio attività lavorativa', 'Pubblica amministrazione');
  await app.type('Importo al lordo delle imposte', '1234,5');
  await canConfirm(app, false);
  await app.type('IBAN', IBAN);
  await app.type('Importo al lordo delle imposte', '1234,50');
  await app.type('Scrivi qui il tuo messaggio (Facoltativo)', 'Grazie');
  await app.press('Conferma');
  await app.see('La tua richiesta di Riscatto');
  await app.press('Invia richiesta');
  await app.see('Richiesta inviata correttamente');
  await expectMessage(
    backend,
    ` Tipologia: Parziale | Iban: ${IBAN} | ImportoAlLordoDelleImposte: 1.234,50 € |` +
      ' AttivitàLavorativa: Dipendente altra azienda | DettaglioAttivitàLavorativa: Pubblica amministrazione |' +
      ' Messaggio: Grazie |',
  );
});

walk('employees of Lusenta get all of their savings back', async ({ app, backend }) => {
  await app.open({ company: '3', link: 'cvn://main/polizza/2' });
  await signInToLusenta({ app, backend }, 'oscar.fabbri@example.it');
  await openService(app, 'Domani Unico', 'Riscatto');
  await choose(app, 'Tipologia di riscatto', 'Totale');
  await app.type('IBAN', IBAN);
  await app.attach('carta.jpg', 'Allega documento identità del contraente');
  await choose(app, 'Attività lavorativa', 'Pensionato');
  await app.press('Conferma');
  await app.press('Invia richiesta');
  await app.see('Richiesta inviata correttamente');
  await expectMessage(backend, ` Tipologia: Totale | Iban: ${IBAN} | AttivitàLavorativa: Pensionato |`);
});
