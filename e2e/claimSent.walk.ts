/*
 * Three walks send claims that reach the agency as a text: one on a home, one for an accident
 * abroad and one for an employee's car. Each fills its own form, then shares send, which goes from
 * the summary to the thanks and back to the list of policies, and expectMessage, which reads what
 * the backend received. The check has to follow send, because the thanks on the screen show that
 * the sending is over.
 */
import dayjs from 'dayjs';
import { dayTitle } from '@/ui/pickers/calendar';
import type { AppPage } from './harness/appPage';
import type { BackendControl } from './harness/backendControl';
import { pick } from './harness/pick';
import { signInToLusenta } from './harness/signInToLusenta';
import { walk } from './harness/walk';

/**
 * The brackets keep their content as literal text, so the local day gets a fixed midnight without
 * conversion to UTC: 6 March 2026 gives 2026-03-06T00:00:00Z.
 */
const TODAY = dayjs().format('YYYY-MM-DD[T00:00:00Z]');

const tellDay = async (app: AppPage) => {
  await app.press('Data evento -');
  // The label comes from the app's own calendar code, so a change of its format doesn't break the
  // walk.
  await app.press(dayTitle(dayjs()));
};

/** From the summary to the thanks, which close all that is behind them. */
const send = async (app: AppPage, thanks: string) => {
  await app.see('Verifica i dati');
  await app.press('Invia richiesta');
  await app.see(thanks);
  await app.press('Ok');
  await app.see('Seleziona la polizza su cui vuoi aprire un sinistro');
};

/** The one text that has reached an agency. */
const expectMessage = async (backend: BackendControl, ...lines: string[]) => {
  const received = await backend.received('InvioModuloRichiesta');
  const messages = received.map(({ params }) => params.Messaggio as string);
  // The count is tested first, so an empty list fails before messages[0] is read. A second message
  // fails too, even if its text is right.
  if (messages.length !== 1 || !lines.every((line) => messages[0].includes(line)))
    throw new Error(`In place of ${lines.join()} the agency reads ${messages.join('\n\n')}`);
};

walk('a claim on a home reaches the agency as a text', async ({ app, backend }) => {
  await app.open({ link: 'cvn://main/apri_sinistro' });
  await app.signIn('fabio.testa@example.it');
  await app.press('Casa Protetta');
  await tellDay(app);
  await app.type('Inserisci il tuo numero di telefono', '3355550120');
  await app.press('Continua');
  await send(app, 'Grazie Fabio!');
  // The line break after the date makes sure that nothing follows it on that line.
  await expectMessage(backend, `Data:${TODAY}\n`, 'ContattoTelefonico:3355550120');
});

walk('an accident abroad is told in free words, whatever was told before', async ({ app, backend }) => {
  await app.open({ link: 'cvn://main/apri_sinistro', company: '3' });
  await signInToLusenta({ app, backend }, 'laura.fabbri@example.it');
  await app.press('Guida Serena');
  await app.press('Il mio e un altro veicolo');
  await app.press('Continua');
  await pick(app, 'Inserisci luogo', 'nizza', 'Rue de France, Nizza, Francia');
  await tellDay(app);
  await app.type('Descrivi la dinamica', 'Ho urtato un palo');
  await app.press('Continua');
  await send(app, 'Grazie Laura!');
  await expectMessage(backend, 'CodiceNazione:ES', 'DinamicaIncidente:Ho urtato un palo');
});

walk('a car of an employee of the companies has its claim read by the agency', async ({ app, backend }) => {
  await app.open({ link: 'cvn://main/apri_sinistro', company: '3' });
  await signInToLusenta({ app, backend }, 'luca.moretti@example.it');
  await app.press('Guida Serena');
  await app.press('Solo il mio veicolo');
  await app.press('Continua');
  await app.press('Kasko');
  await app.press('Continua');
  await pick(app, 'Cerca luogo', 'mazzini', 'Via Mazzini, Verona, VR, Italia');
  await tellDay(app);
  await app.type('Inserisci il tuo numero di telefono', '3355550303');
  await app.press('Continua');
  await app.press('Sceglierò in un secondo momento');
  await app.press('Continua');
  await send(app, 'Grazie Luca!');
  // This text separates its fields with <br>, while the home claim uses line breaks. The walk
  // chooses no authority, so "Nessuna autorità" must come from the form's default.
  await expectMessage(backend, `Data Evento:${TODAY}<br>Copertura:KASKO<br>`, 'Nessuna autorità<br>');
});
