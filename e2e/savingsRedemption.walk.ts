import { expectConfirmEnabled, choose, expectMessage, IBAN, sendChange } from './harness/changeForm';
import { openService } from './harness/openService';
import { walk } from './harness/walk';

walk('a part of the savings is paid out', async ({ app, backend }) => {
  await app.open({ link: 'cvn://main/polizza/2' });
  await app.signIn('renata.orsini@example.it');
  await openService(app, 'Domani Sicuro', 'Riscatto');
  await choose(app, 'Tipologia di riscatto', 'Parziale');
  await app.type('IBAN', IBAN.toLowerCase());
  await app.type('Importo al lordo delle imposte', '1234,5');
  await app.see('Errore - Inserisci un IBAN valido, in maiuscolo e senza spazi');
  await app.type('IBAN', IBAN);
  await app.see('Solo numeri interi o con due decimali');
  await app.attach('carta.jpg', 'Allega documento identità del contraente');
  await choose(app, 'Attività lavorativa', 'Dipendente altra azienda');
  await choose(app, 'Dettaglio attività lavorativa', 'Pubblica amministrazione');
  await expectConfirmEnabled(app, false);
  await app.type('Importo al lordo delle imposte', '1234,50');
  await app.type('Scrivi qui il tuo messaggio (Facoltativo)', 'Grazie');
  await app.press('Conferma');
  await app.see('La tua richiesta di Riscatto');
  await sendChange(app);
  await expectMessage(
    backend,
    ` Tipologia: Parziale | Iban: ${IBAN} | ImportoAlLordoDelleImposte: 1.234,50 € |` +
      ' AttivitàLavorativa: Dipendente altra azienda | DettaglioAttivitàLavorativa: Pubblica amministrazione |' +
      ' Messaggio: Grazie |',
  );
});
