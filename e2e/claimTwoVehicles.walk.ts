/*
 * Two walks report an accident of two cars, one for a customer and one for an employee. Both use
 * report to answer the questions up to the attachment and then part: the first attaches the signed
 * report at once and checks the data that were sent, the second first checks that the form can't
 * go on without it. The small helpers choose and savePerson fill the drop-down fields and the form
 * for a person, which serves for drivers and witnesses alike.
 */
import type { AppPage } from './harness/appPage';
import { expectFileSent } from './harness/expectFileSent';
import { pickSuggestion } from './harness/pickSuggestion';
import { pickToday } from './harness/pickToday';
import { walk } from './harness/walk';

const choose = async (app: AppPage, field: string, option: string) => {
  await app.page.getByRole('combobox', { name: field }).click();
  await app.press(option);
};

const savePerson = async (app: AppPage, name: string, surname: string) => {
  // The name must be exact: by default Playwright looks for a part of the name regardless of case,
  // and "Cognome" contains "nome".
  await app.page.getByRole('textbox', { name: 'Nome', exact: true }).fill(name);
  await app.type('Cognome', surname);
  // The double click must not add the person twice. The wait that follows keeps the next step from
  // acting while the form is still open.
  await app.page.getByRole('button', { name: 'Salva' }).dblclick();
  await app.waitUntilHidden('Salva');
};

/** Answers everything up to the page where the joint accident report is attached. */
const report = async (app: AppPage) => {
  await app.press('Il mio e un altro veicolo');
  await app.press('Continua');

  await pickSuggestion(app, 'Inserisci luogo', 'mazz', 'Via Mazzini, Verona, VR, Italia');
  await pickToday(app);
  await choose(app, 'Conducente del veicolo assicurato', 'Altra persona');
  // Closing the form without a person must leave the driver unset. The label then ends in a dash,
  // like that of an empty field, and the choice is made again.
  await app.press('Chiudi');
  await choose(app, 'Conducente del veicolo assicurato -', 'Altra persona');
  await savePerson(app, 'Chiara', 'Riva');
  // Typed in small letters on purpose: the first walk expects FB456CD in the request.
  await app.type('Targa controparte', 'fb456cd');
  await choose(app, 'Controparte', 'Veicolo in sosta');
  await app.press('Continua');

  await app.press('Retrocedeva Il tuo veicolo');
  await app.press('In fermata / in sosta Controparte');
  await app.press('Continua');

  await choose(app, 'Presenza firma su denuncia/modulo', 'Entrambi');
  await app.type('Inserisci il tuo numero di telefono', '333 555 0177');
};

walk(
  'an accident of two cars is reported with drivers, damage, injured people and witnesses',
  async ({ app, backend }) => {
    await backend.remoteConfig({
      btn_apertura_sinistro_casa: 'false',
      btn_apertura_sinistro_famiglia: 'false',
    });
    await app.open({ link: 'cvn://main/apri_sinistro' });
    await app.signIn('fabio.testa@example.it');
    await app.see('- Apertura sinistro casa');
    await app.press('Guida Serena Famiglia');
    await app.press('GH789EF');
    await app.press('Continua');
    await app.press('Indietro');
    await app.see('Scegli la targa');
    await app.press('Continua');
    await report(app);
    await app.attach('cai.jpg');
    await app.press('Continua');

    await choose(app, 'Presenza feriti', 'Si');
    await choose(app, 'Presenza testimoni', 'Si');
    await savePerson(app, 'Ugo', 'Testi');
    await app.see('Aggiungi testimoni');
    await app.press('Continua');
    await app.press('Sceglierò in un secondo momento');
    await app.press('Continua');

    await app.see('Chiara Riva');
    await app.press('Invia richiesta');
    await app.see(/Fabio/);
    const sent = JSON.stringify(await backend.received('PostBozzaSinistroCard'));
    const told = [
      'GH789EF',
      '"Chiara"',
      '"dinamicaEventoNSAssicurato":"14"',
      'FB456CD',
      'PRESENZA FERITI',
      '"Ugo"',
    ];
    // Splitting at a text that occurs once gives two pieces; none gives one piece, and two give
    // three. So a witness saved twice by the double click fails here as surely as a missing one.
    // The quotes in "Ugo" make it match a whole JSON value.
    if (!told.every((part) => sent.split(part).length === 2)) throw new Error(`Once each: ${told}\n${sent}`);
  },
);

walk(
  "an employee's accident of two cars needs the report that both have signed",
  async ({ app, backend }) => {
    // Finds the last such button in the wanted state, so waiting for it or clicking it also checks
    // whether it is disabled.
    const goOn = (disabled: boolean) => app.page.getByRole('button', { name: 'Continua', disabled }).last();
    await app.open({ link: 'cvn://main/apri_sinistro' });
    await app.signIn('paola.serra@example.it');
    await app.press('Guida Serena');
    await report(app);
    await goOn(true).waitFor();
    // An upload that is answered with an empty body must count as failed: the error shows and the
    // button stays disabled until a later file succeeds.
    await backend.injectFault('UploadFile', { body: {} });
    await app.attach('mossa.jpg');
    await app.see(/errore durante il caricamento/);
    await goOn(true).waitFor();
    await app.attach('cai.jpg');
    await goOn(false).click();
    await choose(app, 'Presenza feriti', 'No');
    await choose(app, 'Presenza testimoni', 'No');
    await app.press('Continua');
    await app.press('Sceglierò in un secondo momento');
    await app.press('Continua');
    await app.press('Invia richiesta');
    await app.see(/Paola/);
    await expectFileSent(backend, 'InvioModuloRichiesta');
  },
);
