/*
 * Walks through booking a medical service, from choosing a policy to the summary and sending. The
 * helpers each cover a step of the form and expect the previous one to be finished; most end by
 * going on to the next. The walks combine them to change answers halfway, correct a rejected
 * request and leave the form while a map lies beneath it. Facilities are picked on a map whose
 * markers move, so they are clicked by events instead of by position.
 */
import { dayTitle, monthTitle } from '@/ui/pickers/calendar';
import type { AppPage } from './harness/appPage';
import { choose } from './harness/changeForm';
import { nextMonth } from './harness/nextMonth';
import { pickSuggestion } from './harness/pickSuggestion';
import { searchClinics } from './harness/searchClinics';
import { signInToLusenta } from './harness/signInToLusenta';
import { walk } from './harness/walk';

const LINK = 'cvn://main/apri_prenotazione_prestazione';
const MILAN = 'Poliambulatorio Milano 1';
const VERONA = 'Poliambulatorio Verona 1';
const REASON = 'La clinica non ha confermato la data';

const goOn = (app: AppPage) => app.press('Continua');

const tellWho = async (app: AppPage) => {
  await app.press('Pietro Rossi');
  await app.type('Inserisci il tuo numero di telefono', '3355550131');
  await goOn(app);
};

/**
 * Clicks the facility's marker and its callout. Events don't miss them while the map moves. The space keeps "Milano 1"
 * from matching "Milano 10".
 */
const openFacility = async (app: AppPage, name: string) => {
  await app.page.getByTitle(`${name} `).dispatchEvent('click');
  await app.page.getByText('Seleziona struttura').dispatchEvent('click');
};

/**
 * Ends back in the form, where the facility's name shows, without going on to the next step.
 */
const chooseFacility = async (app: AppPage, name: string) => {
  await openFacility(app, name);
  await app.press('Conferma');
  await app.see(name);
};

/**
 * Stops with the facility chosen, so that one walk can go on to the date and another can close the
 * form from there.
 */
const describeHospitalStay = async (app: AppPage) => {
  await app.press('Ricovero');
  await tellWho(app);
  await app.press('Ho capito');
  await app.type('Nome ricovero', 'Intervento alla spalla');
  await app.type('Nome e Cognome medico', 'Guido Martini');
  await goOn(app);
  await app.press('Entro un mese');
  await goOn(app);
  await app.press('Scegli la struttura sanitaria prenotata');
  await chooseFacility(app, MILAN);
};

/** The first of the month may be too soon for a booking. */
const chooseDay = (app: AppPage, field: string) =>
  choose(app, `${field} -`, monthTitle(nextMonth), dayTitle(nextMonth.date(10)));

/**
 * Expects the date to be filled in already, since date and documents share a page. The patient's
 * name shows that the summary has opened.
 */
const attach = async (app: AppPage) => {
  await app.attach('richiesta.jpg', 'Aggiungi documento');
  await goOn(app);
  await app.see('Pietro Rossi');
};

/**
 * Ends at the start of the bookings, where the requests sent so far can be opened.
 */
const send = async (app: AppPage) => {
  await app.press('Invia richiesta');
  await app.see('Richiesta inviata correttamente');
  await app.press('Ho capito');
  await app.see('Prenotazione o presa in carico');
};

walk('a visit is requested at a clinic from the map, then near an address instead', async ({ app }) => {
  await app.open({ link: LINK });
  await app.signIn('vera.conte@example.it');
  await app.press('Salute Piena');
  await app.press('Visite e esami');
  await app.press('Ho capito');
  await tellWho(app);
  // "No" means that nothing is booked yet, so the clinic and the date are only wishes. Another
  // walk answers "Si".
  await app.press('No');
  await goOn(app);
  await pickSuggestion(app, 'Cerca prestazione', 'cardio', 'Visita cardiologica');
  await goOn(app);
  await app.press('Entro un mese');
  await goOn(app);

  await app.press('Cerca struttura sanitaria');
  await goOn(app);
  await openFacility(app, MILAN);
  await app.see('Conferma');
  // Going back from the facility's page returns to the map with the callout still open, so the
  // next step presses it without clicking the marker again.
  await app.back();
  await app.press('Seleziona struttura');
  // A double tap must not confirm twice and so leave more than the map.
  await app.page.getByRole('button', { name: 'Conferma' }).dblclick();
  await app.see(MILAN);
  // Matches only the beginning of the button's name, since more text may follow.
  await app.page.getByRole('button', { name: /^Modifica/ }).click();
  await pickSuggestion(app, 'Cerca struttura sanitaria', 'Ver', 'Verona, VR, Italia', 'Milano, MI, Italia');
  await chooseFacility(app, VERONA);

  // Goes back to the choice between a facility of one's own and the nearest one. The second choice
  // asks for an address in place of the clinic from Verona.
  await app.press('Indietro');
  await app.press('Troviamo noi la struttura più vicina a te');
  await goOn(app);
  await pickSuggestion(app, 'Inserisci indirizzo', 'mazzini', 'Via Mazzini, Verona, VR, Italia');
  await goOn(app);
  await app.press('Aggiungi data');
  await chooseDay(app, 'Data prestazione');
  await choose(app, 'Fascia oraria -', '10:00 - 13:00');
  await app.press('Salva');
  // The chosen hours are shown together with the part of the day they belong to.
  await app.see('Mattino (10:00 - 13:00)');
  await attach(app);
  await send(app);
});

walk('a visit can be changed to one that is already booked with a clinic', async ({ app, backend }) => {
  await app.open({ company: '3', link: LINK });
  await signInToLusenta({ app, backend }, 'aldo.riva@example.it');
  await app.press('Salute di Giorno');
  await app.press('Visite e esami');
  await tellWho(app);
  await app.press('No');
  await goOn(app);
  await app.type('Nome prestazione', 'Radiografia');
  // Changes the answer after a name has been typed, so the form has to switch to the questions for
  // an existing booking, which include the doctor.
  await app.press('Indietro');
  await app.press('Si');
  await goOn(app);
  await app.see('Cerca prestazione');
  await app.type('Nome prestazione', 'Risonanza');
  await app.type('Nome e Cognome medico', 'Guido Martini');
  await goOn(app);
  await app.press('Oltre un anno');
  await goOn(app);
  await app.press('Scegli la struttura sanitaria prenotata');
  await chooseFacility(app, MILAN);
  await goOn(app);
  // With an existing booking the date field is there at once, whereas the first walk had to add a
  // date by pressing "Aggiungi data".
  await chooseDay(app, 'Data prestazione');
  await attach(app);
  await send(app);
});

walk('a rejected hospital stay is corrected from its summary and sent again', async ({ app, backend }) => {
  await app.open({ company: '3', link: LINK });
  await signInToLusenta({ app, backend }, 'aldo.riva@example.it');
  await app.press('Salute Piena');
  await describeHospitalStay(app);
  await goOn(app);
  await chooseDay(app, 'Data ricovero');
  // The upload gets an answer without any content, which must count as a failure even though the
  // request went through.
  await backend.injectFault('UploadFile', { body: {} });
  await app.attach('mossa.jpg', 'Aggiungi documento');
  await app.see(/errore durante il caricamento/);
  // The date is filled in, so only the failed document keeps the button disabled. `last` picks the
  // latest match in the page, as buttons of earlier steps may match too.
  await app.page.getByRole('button', { name: 'Continua', disabled: true }).last().waitFor();
  await attach(app);

  // The backend answers properly but rejects the booking. The customer must see the reason it
  // gives, not a general error.
  await backend.injectFault('ValidazioneDiretta', {
    body: { Result: { Esito: 'Ko', DescrizioneErrore: REASON } },
  });
  await app.press('Invia richiesta');
  await app.see(REASON);
  await app.press('Ho capito');
  // A row of the summary leads back to its step. From there, going on three times passes the
  // onset, the facility, and the date with the documents, without filling them in again.
  await app.press('Insorgenza della patologia');
  await app.press('Entro un anno');
  await goOn(app);
  await goOn(app);
  await goOn(app);
  await app.see('Entro un anno');
  // The photo uploaded before the rejection must still be attached, so it isn't uploaded again.
  await app.see('richiesta.jpg');
  await send(app);

  // The corrected request must be listed under the name given to the hospital stay.
  await app.press('Le mie richieste');
  await app.see('Intervento alla spalla');
});

walk('a claim and a booking that open over the services map leave it as it was', async ({ app }) => {
  await app.open({ link: 'cvn://main/cerca_servizi' });
  await app.signIn('vera.conte@example.it');
  await searchClinics(app);
  await pickSuggestion(app, 'Cerca luogo', 'Ver', 'Verona, VR, Italia');
  // Selects a marker after moving the map to Verona, which gives the map a state that could get
  // lost.
  await app.page.getByTitle(`${VERONA} `).dispatchEvent('click');

  // Checks the page, the searched place and the selected marker. A map that was built anew would
  // lack the last two.
  const checkMap = async () => {
    await app.see('Cerca servizi');
    await app.see('Verona, VR, Italia');
    // The callout of the selected marker.
    await app.see('Dettagli');
  };

  // The claim opens on top of the map. Going back once leaves its form for the list of policies,
  // and once more reveals the map.
  await app.openDeepLink('cvn://main/apri_sinistro');
  await app.press('Casa Protetta');
  await app.see('Dinamiche evento');
  await app.back();
  await app.see('Seleziona la polizza su cui vuoi aprire un sinistro');
  await app.back();
  await checkMap();

  await app.openDeepLink(LINK);
  await app.press('Salute di Giorno');
  await describeHospitalStay(app);
  await app.press('Chiudi');
  // Confirms that the unfinished form is to be discarded. This leads to the start of the bookings,
  // from where two steps back pass the policies and reach the map.
  await app.press('Conferma');
  await app.see('Prenotazione o presa in carico');
  await app.back();
  await app.see('Salute di Giorno');
  await app.back();
  await checkMap();
});
