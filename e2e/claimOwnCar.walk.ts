/*
 * Two walks take a Kasko claim for one car from the deep link to the call named in SENDING. The
 * first makes detours through the help pages, the glass screen, the way back and a second opening
 * of the link, to see what the form keeps, then meets a refusal, corrects the text and sends
 * again. The second loses the response. Both end by counting the calls, since the screen alone
 * can't show that a claim was sent twice.
 */
import { expectCalls } from './harness/expectCalls';
import { fillKaskoClaim } from './harness/fillKaskoClaim';
import { pickSuggestion } from './harness/pickSuggestion';
import { pickToday } from './harness/pickToday';
import { walk } from './harness/walk';

const LINK = 'cvn://main/apri_sinistro';
const NICE = 'Rue de France, Nizza, Francia';
const SENDING = 'PostBozzaSinistroCVT';

walk(
  'an accident with one car is rejected, corrected, then sent once despite a double tap',
  async ({ app, backend }) => {
    await app.open({ link: LINK });
    await app.signIn('fabio.testa@example.it');
    await app.press('bottone aiuto');
    await app.see('Presta soccorso a eventuali feriti');
    await app.press('Chiudi');
    await app.press('Guida Serena');
    await app.press('Solo il mio veicolo');
    await app.press('Continua');

    // Broken glass opens the screen of the repair chains.
    await app.press('Cristalli');
    await app.press('Continua');
    await app.press('bottone aiuto');
    await app.press('Ho capito');
    await app.see('Seleziona la tua preferenza per continuare');
    await app.back();
    await app.press('Kasko');
    await app.press('Continua');

    // Reports the accident abroad first, then moves it to Italy.
    await pickSuggestion(app, 'Cerca luogo', 'nizza', NICE);
    await pickToday(app);
    await app.press('Nessuna autorità');
    await app.press('Carabinieri');
    await app.type('Descrivi la dinamica', 'Ho urtato un palo');
    await app.attach('palo.jpg');
    await app.back();
    // The field holds NICE by now, so the earlier place is passed along with the new one.
    await pickSuggestion(app, 'Cerca luogo', 'mazzini', 'Via Mazzini, Verona, VR, Italia', NICE);

    // Opening the link in the middle of a claim must lead back to the same claim. The file is the
    // proof: it was attached before and isn't attached again.
    await app.openDeepLink(LINK);
    await app.press('Guida Serena');
    await app.see('palo.jpg');
    await app.type('Inserisci il tuo numero di telefono', '3355550120');
    await app.press('Continua');

    await app.press('Carrozzeria fiduciaria');
    await app.press('Continua');
    await pickSuggestion(app, 'Cerca luogo', 'Ver', 'Verona, VR, Italia');
    // Other markers may cover this one.
    const shop = app.page.getByTitle('Carrozzeria Verona 3 ');
    await shop.waitFor();
    await app.press('Mostra solo convenzionate QRT');
    // The event goes straight to the marker's element, so a marker lying on top can't catch it as
    // it would catch a pointer click.
    await shop.dispatchEvent('click');
    await app.press('Seleziona carrozzeria');
    await app.page.getByRole('button', { name: 'Conferma' }).dblclick();
    await app.see('Dati carrozzeria');
    await app.see('Carrozzeria Verona 3');
    // Going back changes the choice from a partner shop to the customer's own. The summary must
    // then show the later one, Officina Riva.
    await app.back();
    await app.press('La mia carrozzeria');
    await app.press('Continua');
    await app.type('Indirizzo', 'Via Mazzini 3, Verona');
    await app.type('Nome carrozzeria', 'Officina Riva');
    await app.press('Continua');
    await app.press('Continua');
    await app.see('Verifica i dati');
    await app.see('Officina Riva');

    // The refusal is in the body, as CodiceEsito KO, and its description must reach the customer
    // word for word.
    await backend.injectFault(SENDING, {
      body: {
        Esito: { CodiceEsito: 'KO', TabellaSegnalazioni: [{ DescrizioneAnomalia: 'Quale palo?' }] },
      },
    });
    await app.press('Invia richiesta');
    await app.see('Quale palo?');
    await app.press('Ho capito');
    await app.see('palo.jpg');
    await app.back();
    await app.press('Continua sinistro');

    // Playwright won't click a locator that matches several elements, hence first().
    await app.page.getByRole('button', { name: 'Modifica' }).first().click();
    await app.type('Descrivi la dinamica', 'Ho urtato un palo della luce');
    await app.press('Continua');
    await app.press('Sceglierò in un secondo momento');
    await app.press('Continua');
    await app.see('Ho urtato un palo della luce');
    await app.page.getByRole('button', { name: 'Invia richiesta' }).dblclick();
    await app.see('Grazie Fabio!');
    // One call was refused and one accepted. If the second tap got through as well, there would be
    // three.
    await expectCalls(backend, SENDING, 2);
    await app.back();
    await app.see('Ciao Fabio');
  },
);

walk('a claim whose response is lost reaches the insurer once', async ({ app, backend }) => {
  await app.open({ link: LINK });
  await app.signIn('fabio.testa@example.it');
  await fillKaskoClaim(app);
  // The fault covers three requests, so a repeated sending would lose its response too and show up
  // in the count.
  await backend.injectFault(SENDING, { dropResponse: true, times: 3 });
  await app.press('Invia richiesta');
  await app.see('Ops! Qualcosa è andato storto... Riprova più tardi');
  await expectCalls(backend, SENDING, 1);
});
