/*
 * Walks through sending appointments and call requests, and checks what the backend has received
 * as well as what the app shows. `fillIn` takes a form to its summary, from where each walk sends,
 * changes or discards it. Faults make the backend refuse or delay an answer at a chosen moment, to
 * show that nothing gets lost or sent twice.
 */
import { dayTitle, monthTitle } from '@/ui/pickers/calendar';
import type { AppPage } from './harness/appPage';
import { firstOfNextMonth, nextMonth } from './harness/nextMonth';
import { openPhoneCallForm } from './harness/openPhoneCallForm';
import { walk } from './harness/walk';

const LINK = 'cvn://main/la_tua_agenzia';
const TIME = 'Scegli la tua preferenza -';
/**
 * Computed once, so that the day tapped in the calendar and the day expected at the backend are
 * the same.
 */
const monday = firstOfNextMonth('monday');

/**
 * Needs the agency's page to be open and stops at the summary, before anything is sent.
 */
const fillIn = async (app: AppPage, kind: string, time: string) => {
  await app.press(kind);
  await app.press('In data -');
  await app.press(monthTitle(nextMonth));
  await app.press(dayTitle(monday));
  await app.press(TIME);
  await app.press(time);
  await app.press('Continua');
  await app.see('La tua richiesta');
};

walk(
  "an appointment is sent once despite a double tap, then the agency's page shows",
  async ({ app, backend }) => {
    await app.open({ link: LINK });
    await app.signIn();
    await fillIn(app, 'Appuntamento in agenzia', '09:00-09:30');
    await app.press('Modifica');
    // The time has been chosen, so its label is expected without the dash that `TIME` ends with.
    await app.see('Scegli la tua preferenza');
    await app.press('Continua');

    // The request itself succeeds, but its result says no. The app must treat this as a failure
    // and keep the summary, so that the customer can try again.
    await backend.injectFault('PrendiAppuntamento', { body: { OperationResult: false } });
    await app.press('Conferma');
    await app.see('Ops! Qualcosa è andato storto... Riprova più tardi');
    await app.press('Ho capito');
    await app.see('Mattino (09:00-09:30)');

    // Both taps come before the app can have an answer, so the second must be ignored.
    await app.page.getByRole('button', { name: 'Conferma' }).dblclick();
    await app.see('Richiesta inviata correttamente');
    // Leaving the confirmation must lead to the agency's page and not to the summary, from which
    // the request could be sent again.
    await app.back();
    await app.see('La tua agenzia');
    await app.waitUntilHidden('La tua richiesta');

    // The first call is the one refused above, so it is skipped. Exactly one may follow, despite
    // the double tap.
    const [, ...accepted] = await backend.received('PrendiAppuntamento');
    const { DataAppuntamento, OraAppuntamento } = accepted[0].params;
    if (
      accepted.length !== 1 ||
      DataAppuntamento !== monday.format('YYYY-MM-DD') ||
      OraAppuntamento !== '09:00'
    )
      throw new Error(`The agency was asked ${JSON.stringify(accepted)}`);
  },
);

walk(
  'a phone appointment is sent with its time, and another is discarded before sending',
  async ({ app, backend }) => {
    await app.open({ link: LINK });
    await app.signIn();
    await fillIn(app, 'Appuntamento telefonico', 'Pomeriggio (13:00 - 20:00)');
    // A link opened over an unsent form asks before discarding it. Staying must keep the summary
    // ready to send.
    await app.openDeepLink(LINK);
    await app.press('Continua modifica');
    // Holds the answer back until `release`, so that the second link surely arrives while the
    // request is under way.
    await backend.injectFault('PrendiAppuntamentoTelefonico', { hold: true });
    await app.press('Conferma');
    await app.openDeepLink(LINK);
    await backend.release();
    // The result shows even though a link was opened in the meantime; the link's page comes after
    // it is dismissed.
    await app.see('Richiesta inviata correttamente');
    await app.press('Ho capito');
    await app.see('La tua agenzia');
    const [{ params }] = await backend.received('PrendiAppuntamentoTelefonico');
    // The customer chose a part of the day from 13:00 to 20:00, but the request carries one time
    // within it, 15:00, rather than its start.
    if (params.OraAppuntamento !== '15:00')
      throw new Error(`The agency is to call at ${params.OraAppuntamento}`);

    await fillIn(app, 'Appuntamento telefonico', 'Mattino (08:00 - 13:00)');
    await app.press('Chiudi');
    // Closing asks for confirmation. The first time the customer stays, and the form must survive
    // that; the second time it is discarded and the home page shows.
    await app.press('Continua modifica');
    await app.press('Chiudi');
    await app.press('Elimina');
    await app.see('Ciao Anna');
  },
);

walk('a customer books a call from customer service about a claim', async ({ app, backend }) => {
  // Set before the app opens, so the claims are still missing when the form needs them, and
  // "Riprova" has to load them.
  await backend.injectFault('GetSinistriEstesiByCliente', { status: 500, times: 3 });
  await app.open();
  await app.signIn();
  await app.see('Ciao Anna');
  await openPhoneCallForm(app);
  await app.press('Polizze');
  await app.press('Sinistri');
  await app.press('Scegli il tuo sinistro -');
  await app.press('Riprova');
  await app.see('Sinistro aperto');
  await app.press('N. Sinistro:');
  await app.press(TIME);
  await app.press('Tardo pomeriggio (15:00 - 18:00)');
  // Too short to be a phone number. The error is expected once the customer has moved on to the
  // next field.
  await app.type('Inserisci il numero', '12');
  await app.type(
    'Descrivi brevemente la tua richiesta',
    'Vorrei sapere quando passa il perito, e se nel frattempo posso già far riparare il parafango',
  );
  await app.see('Errore - Inserisci un numero valido');
  await app.type('Inserisci il numero', '333 555 0177');
  await app.press('Continua');
  await app.see('Nome sinistro');
  await app.press('Conferma');
  await app.see('Ti richiameremo entro 2 giorni lavorativi, nella fascia oraria che hai scelto');
  await app.press('Ho capito');
  await app.see('Ciao Anna');
  // Besides the chosen time, the single request must carry the number of the claim.
  const [{ params }, ...others] = await backend.received('creaTelefonata');
  if (others.length > 0 || !params.numeroSinistro || params.disponibilita !== '102110002')
    throw new Error(`The customer service was told ${JSON.stringify(params)}`);
});
