import type { AppPage } from './harness/appPage';
import { expectConfirmEnabled, choose, chooseDay, expectMessage, sendChange } from './harness/changeForm';
import { nextMonth } from './harness/nextMonth';
import { openService } from './harness/openService';
import { walk } from './harness/walk';

const SENDING = 'InvioModuloRichiesta';
const DAY = nextMonth.format('DD/MM/YYYY');

const describeVehicle = async (app: AppPage) => {
  await choose(app, 'Tipologia modifica', 'Cambio veicolo');
  await app.type('Modello', 'Panda');
  await app.type('Allestimento', 'Cross 4x4');
  await app.type('Valore', '15400,50');
  await app.press('Proprietario diverso da contraente');
  // The exact name matters: "Cognome proprietario" contains it too.
  await app.page.getByRole('textbox', { name: 'Nome proprietario', exact: true }).fill('Ada');
  await app.type('Cognome proprietario', 'Orsini');
  await app.type('Codice Fiscale proprietario', 'RSNDAA70A41H501X');
  await app.attach('patente Ada.jpg', 'Allega patente del proprietario');
  await app.attach('patente.jpg', 'Allega patente del contraente');
  await chooseDay(app);
  await app.press("Seleziona un'ora");
  await app.type('Ora', '09:30');
  await app.press('Conferma');
};

walk('a car policy is moved to another vehicle, then gets another guarantee', async ({ app, backend }) => {
  await app.open({ link: 'cvn://main/polizza/0' });
  await app.signIn('renata.orsini@example.it');
  await openService(app, 'Guida Serena', 'Modifica polizza');
  await describeVehicle(app);
  await app.press('Vuoi modificare le garanzie?');
  await choose(app, 'Tipo di operazione', 'Aggiungi garanzie');
  await choose(app, 'Seleziona le garanzie', 'Infortuni', 'Altro', 'Conferma');
  await app.waitUntilHidden('Guasti integrali');
  await app.press('Conferma');
  await app.see('La tua richiesta di Cambio veicolo');

  await app.press('Modifica Cambio veicolo');
  await app.type('Allestimento', 'City Life');
  await app.press('Conferma');
  await backend.injectFault(SENDING, { body: { Success: false } });
  await app.press('Invia richiesta');
  await app.press('Ho capito');
  await app.see('patente Ada.jpg');
  await sendChange(app);

  await expectMessage(
    backend,
    ' TipologiaDiModifica: Cambio veicolo | ModificaGaranziaRichiesta: Si | OperazioniSulleGaranzie: Aggiungi garanzie |' +
      ' GaranzieSelezionate: Infortuni, Altro | Modello: Panda | Allestimento: City Life | Valore: 15.400,50 € |' +
      ' ProprietarioDiversoDaContraente: Si | NomeProprietario: Ada | CognomeProprietario: Orsini |' +
      ` CodiceFiscaleProprietario: RSNDAA70A41H501X | GiornoInizioDellaCopertura: ${DAY} | OraInizioDellaCopertura: 09:30 |`,
  );

  await app.press('Modifica polizza');
  await choose(app, 'Tipologia modifica', 'Modifica garanzie');
  await choose(app, 'Tipo di operazione', 'Aggiungi garanzie');
  await choose(app, 'Seleziona le garanzie', 'Calamità naturali', 'Conferma');
  await backend.injectFault('UploadFile', { body: { Success: false } });
  const photos = 'Inserisci foto di tutti i lati della macchina compreso il tetto';
  await app.attach('sfocata.jpg', photos);
  await expectConfirmEnabled(app, false);
  await app.press('Elimina sfocata.jpg');
  await app.attach('davanti.jpg', photos);
  await app.press('Conferma');
  await app.see('La tua richiesta di Modifica garanzie');
  await app.see('Calamità naturali');
  await sendChange(app);
});
