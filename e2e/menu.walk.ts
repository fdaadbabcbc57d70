/*
 * Opens the menu as different customers and checks which rows it has and where they lead. Most
 * walks start from a deep link to the menu; the last one starts at the home page, because it
 * follows hints that guide the customer to the open claims. Remote configuration and the chosen
 * customer decide what is shown.
 */
import { openPolicy } from './harness/openPolicy';
import { signInToLusenta } from './harness/signInToLusenta';
import { walk } from './harness/walk';

const MENU = 'cvn://main/tabs/menu';
const TOW_TRUCK = 'Richiedi carroattrezzi';
const MAINTENANCE = /^Il servizio è momentaneamente disabilitato/;

walk('each row of the menu opens its page', async ({ app }) => {
  await app.open({ link: MENU });
  await app.signIn('silvia.leone@example.it');
  const places = [
    ['Agenzia MILANO CENTRO', 'Prendi appuntamento'],
    ['Sinistri', 'Non hai nessun sinistro'],
    ['Servizio clienti', 'Servizio clienti'],
    ['Veicoli e viaggi', 'Veicoli e viaggi'],
    ['Risparmio', '12345678'],
    ['Archivio polizze non in vigore', 'Non hai polizze scadute'],
    ['Preventivatore', 'Preventivatore'],
    ['Impostazioni', 'Gestione notifiche'],
  ];
  // Each round has to end on the menu again, since the next row is pressed from there.
  for (const [row, place] of places) {
    await app.press(row);
    await app.see(place);
    await app.back();
    await app.see('Le più usate');
  }
  await app.press('Lasciaci un feedback');
  await app.press('Chiudi');
  await app.press('Corvena 5093 Per Te');
  await app.seeInIframe('loyalty-');
  await app.press('Indietro');
  await app.press('Visualizza tutti i servizi');
  await app.see('Di cosa hai bisogno?');
});

walk('a company finds its business policies in the menu', async ({ app, backend }) => {
  await app.open({ link: MENU, company: '3' });
  await signInToLusenta({ app, backend }, 'tipografia.neri@example.it');
  await app.press('Impresa');
  await app.see('Impresa');
});

walk('the menu of a customer without policies has no tow truck and no loyalty programme', async ({ app }) => {
  await app.open({ link: MENU });
  await app.signIn('davide.gallo@example.it');
  // The two rows that exist are awaited first: on a menu that isn't rendered yet, the checks for
  // hidden rows below would pass at once.
  await app.see('Visualizza tutti i servizi');
  await app.see('Lasciaci un feedback');
  await app.waitUntilHidden(TOW_TRUCK);
  await app.waitUntilHidden('Corvena 5093 Per Te');
});

walk('a disabled tow truck service shows a message in the menu and on a policy', async ({ app, backend }) => {
  await backend.remoteConfig({ btn_carroattrezzi: 'false' });
  await app.open({ link: MENU });
  await app.signIn();
  await app.press(TOW_TRUCK);
  await app.see(`Il servizio ${TOW_TRUCK} non è abilitato.`);
  await app.see(MAINTENANCE);
  await app.press('Chiudi');
  // The first message has to be gone, or the same check on the policy page could be met by it.
  await app.waitUntilHidden(MAINTENANCE);
  await app.press('Veicoli e viaggi');
  await openPolicy(app, 'Guida Connessa');
  await app.press('Gestisci la tua polizza');
  await app.press(TOW_TRUCK);
  await app.see(MAINTENANCE);
  await app.back();
  await app.see('Gestisci polizza');
});

walk('a customer with an open claim is shown where to find it', async ({ app }) => {
  await app.open();
  await app.signIn('mirko.santoro@example.it');
  await app.finishTour();
  await app.press('Menu');
  await app.see('Le più usate');

  // An init script takes effect at the next page load, which is the `open` below. The first
  // sign-in therefore still runs with ordinary random numbers.
  await app.page.addInitScript(() => {
    // Keeps the original function; calling `Math.random` inside its own replacement would recurse
    // without end. Halving turns 0.9 into 0.45, so results stay below 0.5.
    const { random } = Math;
    // Low random numbers make the app offer the tour.
    Math.random = () => random() / 2;
  });
  await app.open();
  await app.signIn('mirko.santoro@example.it');
  for (const question of ['Serve assistenza per il tuo sinistro?', 'Stai cercando i tuoi sinistri?']) {
    await app.see(question);
    // The question can match more than one button, and a click on several matches would throw,
    // hence `last`.
    await app.page.getByRole('button', { name: question }).last().click();
  }
  await app.see('Sinistri aperti');
});
