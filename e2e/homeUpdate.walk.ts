/*
 * Changes a home policy twice in one session: first its guarantees, then the address of the
 * insured building. Each change is filled in, confirmed, checked in a summary and sent, and the
 * message that reaches the backend is compared field by field. Along the way, the confirmation
 * must stay disabled while something is missing or malformed. The calls are counted over the whole
 * walk, so the final number depends on both changes.
 */
import { expectConfirmEnabled, choose, expectMessage, sendChange } from './harness/changeForm';
import { expectCalls } from './harness/expectCalls';
import { openService } from './harness/openService';
import { signInToLusenta } from './harness/signInToLusenta';
import { walk } from './harness/walk';

const SENDING = 'InvioModuloRichiesta';

walk('a home policy gets more guarantees, then moves to another address', async ({ app, backend }) => {
  await app.open({ company: '3', link: 'cvn://main/polizza/6' });
  await signInToLusenta({ app, backend }, 'oscar.fabbri@example.it');
  await openService(app, 'Casa Protetta', 'Modifica polizza');
  await choose(app, 'Tipologia di modifica', 'Modifica garanzie');
  // Several guarantees can be picked, so the list is closed with its own "Conferma". The later
  // choices of a single value have none.
  await choose(app, 'Seleziona le garanzie', 'Incendio', 'Danni al bene', 'Conferma');
  await choose(app, 'Seleziona il tipo di danno', 'Fabbricato');
  // "Altro" asks for a description in words, which arrives as `DettaglioCausaleAltro`.
  await choose(app, 'Seleziona le causali del danno', 'Altro', 'Conferma');
  await app.type('Specifica il tipo di copertura che vorresti', 'Grandine');
  await app.press('Scarica il questionario');
  await app.back();
  // Only the completed questionnaire is missing here: attaching it is all that happens before the
  // button is enabled.
  await expectConfirmEnabled(app, false);
  await app.attach('questionario.jpg', 'Carica il questionario');
  await expectConfirmEnabled(app, true);
  await app.press('Conferma');
  await app.see('La tua richiesta di Modifica garanzie');
  await sendChange(app);
  await expectMessage(
    backend,
    ' Operazione: Modifica garanzie | Comproprietà: No | GaranzieSelezionate: Incendio, Danni al bene |' +
      ' DettaglioGaranziaFuoco: Fabbricato | CausaliSelezionate: Altro | DettaglioCausaleAltro: Grandine |',
  );

  await app.press('Modifica polizza');
  await choose(app, 'Tipologia di modifica', 'Modifica Ubicazione del bene');
  await app.type('Indirizzo immobile', 'Via Roma 1');
  // One digit too many, on purpose. It is corrected to 40121 further down, after the check that
  // the form can't be confirmed.
  await app.type('CAP immobile', '401211');
  await app.type('Anno di costruzione', '1987');
  await app.type('Superficie catastale in MQ', '90.5');
  await app.type('Piano di ubicazione del bene', '3');
  await choose(app, 'Tipo di proprietà', 'Villa plurifamiliare');
  // Switches co-ownership on, which brings up the question about the co-owner. In the first change
  // it was left alone, and the message said "No".
  await app.press('È un immobile in comproprietà?');
  await choose(app, 'Tipo di comproprietario', 'Coniuge');
  await app.type('Valore commerciale in euro del bene da assicurare', '250000');
  await app.type('Valore di ricostruzione del bene', '153850.50');
  await app.type('Valore complessivo del contenuto', '20000');
  await app.type('Valore dei beni asportabili in caso di furto', '5000');
  await app.type('Valore cristalli', '800');
  await app.type('Valore da assicurare', '500');
  await app.see(/somma massima pagabile da Lusenta/);
  await choose(app, 'Massimale responsabilità civile verso terzi', '€ 1.000.000');
  await choose(app, 'Massimale tutela legale', '€ 15.000');
  // Guarantees can be changed along with the address; the choice ends up in the same message.
  await app.press('Vuoi modificare le garanzie?');
  await choose(app, 'Seleziona le garanzie', 'Cristalli', 'Conferma');
  // Two things hold the form back at this point: the postcode of six digits and the missing city.
  await expectConfirmEnabled(app, false);
  await app.type('CAP immobile', '40121');
  await app.type('Città immobile', 'Bologna');
  await expectConfirmEnabled(app, true);
  await app.press('Conferma');
  await app.see('La tua richiesta di Modifica ubicazione del bene');
  // The amount typed as 153850.50 is shown in Italian notation, but the message below still has it
  // as it was typed.
  await app.see('153.850,50 €');
  // Refuses the request without giving a reason. The customer closes the notice and sends again
  // without filling in the form anew, so the message below also shows that no entry was lost.
  await backend.injectFault(SENDING, { body: { Success: false } });
  await app.press('Invia richiesta');
  await app.press('Ho capito');
  await sendChange(app);
  await expectMessage(
    backend,
    ' Operazione: Modifica Ubicazione del bene | TipologiaComproprietario: Coniuge | IndirizzoImmobile: Via Roma 1 |' +
      ' CittàImmobile: Bologna | CapImmobile: 40121 | AnnoDiCostruzione: 1987 | SuperficieInMq: 90.5 |' +
      ' PianoDiLocazione: 3 | TipoDiProprietà: Villa plurifamiliare | Comproprietà: Si | ValoreCommerciale: 250000 |' +
      ' ValoreRicostruzione: 153850.50 | ValoreComplessivoContenuto: 20000 | ValoreContenutoasportabile: 5000 |' +
      ' ValoreContenutoCristalli: 800 | ValoreContenutoAssicurabile: 500 |' +
      ' MassimaleResponsabilitàCivile: € 1.000.000 | MassimaleTutelaLegale: € 15.000 |' +
      ' GaranzieSelezionate: Cristalli |',
  );
  // One call for the guarantees, one for the refused attempt and one for its repetition. A fourth
  // would mean that something was sent twice.
  await expectCalls(backend, SENDING, 3);
});
