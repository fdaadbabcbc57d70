/*
 * Two walks check the text that an agency receives and what a claim keeps on its way there. The
 * first discards one claim, carries a second through a failed loading, a step back and an edit,
 * then sends a third from the same session. The second sends an employee's car claim. Both go
 * through send and then expectMessage, whose count covers the whole walk.
 */
import { dayjs } from '@/core/dayjs';
import type { AppPage } from './harness/appPage';
import type { BackendControl } from './harness/backendControl';
import { fillKaskoClaim } from './harness/fillKaskoClaim';
import { pickSuggestion } from './harness/pickSuggestion';
import { signInToLusenta } from './harness/signInToLusenta';
import { pickToday } from './harness/pickToday';
import { walk } from './harness/walk';

const LINK = 'cvn://main/apri_sinistro';
/**
 * The local day with a literal midnight, not a conversion to UTC: the part in brackets is copied
 * as it stands.
 */
const TODAY = dayjs().format('YYYY-MM-DD[T00:00:00Z]');

/** Sends the claim from its summary. The confirmation closes all screens of the form. */
const send = async (app: AppPage, thanks: string) => {
  await app.see('Verifica i dati');
  await app.press('Invia richiesta');
  await app.see(thanks);
  await app.press('Ok');
  await app.see('Seleziona la polizza su cui vuoi aprire un sinistro');
};

/** Fails unless the agency got this number of messages, the last one with these lines. */
const expectMessage = async (backend: BackendControl, count: number, ...lines: string[]) => {
  const received = await backend.received('InvioModuloRichiesta');
  const messages = received.map(({ params }) => params.Messaggio as string);
  // With no messages, at(-1) gives undefined and the optional call makes each line count as
  // missing, so the walk ends with the readable error below and not with a TypeError.
  if (messages.length !== count || !lines.every((line) => messages.at(-1)?.includes(line)))
    throw new Error(`In place of ${lines.join()} the agency reads ${messages.join('\n\n')}`);
};

walk('a claim can be discarded; a written one survives an error and an edit', async ({ app, backend }) => {
  await app.open({ link: LINK });
  await app.signIn('fabio.testa@example.it');
  await app.press('Casa Protetta');
  await app.see('Apertura sinistro casa');
  await app.press('Chiudi');
  await app.press('Conferma');
  await app.see('Ciao Fabio');

  await app.openDeepLink(LINK);
  // The error page has to come up, and one press of Riprova has to be enough to go on, so the
  // three failures must be used up by then.
  await backend.injectFault('GetDettaglioEstesoPolizza', { status: 500, times: 3 });
  await app.press('Valigia Pronta');
  await app.press('Riprova');
  await pickSuggestion(app, 'Cerca luogo', 'nizza', 'Rue de France, Nizza, Francia');
  // Leaving is offered but declined, and the form goes on with the place picked before.
  await app.press('Indietro');
  await app.press('Continua sinistro');
  await pickToday(app);
  await app.attach('valigia.jpg');
  await app.press('Continua');
  await app.press('Modifica');
  await app.type('Descrivi la dinamica', 'Valigia persa');
  await app.press('Continua');
  // The file was attached before the edit and must still be there after it.
  await app.see('valigia.jpg');
  await send(app, 'Grazie Fabio!');
  await expectMessage(backend, 1, 'CodiceNazione:ES', 'DinamicaIncidente:Valigia persa');

  await app.press('Casa Protetta');
  await pickToday(app);
  await app.type('Inserisci il tuo numero di telefono', '3355550120');
  await app.press('Continua');
  await send(app, 'Grazie Fabio!');
  // The count is 2 because the message of the travel claim, sent earlier in this walk, is
  // included.
  await expectMessage(backend, 2, `Data:${TODAY}\n`, 'ContattoTelefonico:3355550120');
});

walk("an employee's car claim is sent to the agency as text", async ({ app, backend }) => {
  await app.open({ link: LINK, company: '3' });
  await signInToLusenta({ app, backend }, 'luca.moretti@example.it');
  await fillKaskoClaim(app);
  await send(app, 'Grazie Luca!');
  await expectMessage(backend, 1, `Data Evento:${TODAY}<br>Copertura:KASKO<br>`, 'Nessuna autorità<br>');
});
