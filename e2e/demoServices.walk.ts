/*
 * One walk per company visits the services of the app in the demo and then checks that the backend
 * wasn't called. Each service has its own helper. Apart from callTowTruck, they start with a deep
 * link, so they don't depend on the page where the one before ended. Services that live on a web
 * site end at the notice about leaving the app.
 */
import type { AppPage } from './harness/appPage';
import { expectCalls } from './harness/expectCalls';
import { pickSuggestion } from './harness/pickSuggestion';
import { searchClinics } from './harness/searchClinics';
import { pickToday } from './harness/pickToday';
import { walk } from './harness/walk';

const callTowTruck = async (app: AppPage) => {
  await app.press('GA123BC');
  // The demo opens no web sites.
  await app.see(/sarà reindirizzato/);
  await app.back();
};

const checkPlate = async (app: AppPage) => {
  await app.openDeepLink('cvn://main/apri_verifica_targa');
  await app.type('Inserisci la targa', 'GA123BC');
  await app.press('Verifica');
  await app.see('Il veicolo è assicurato');
  await app.press('Ho capito');
};

/**
 * Several markers can match, and waiting for more than one element is an error in Playwright,
 * hence first().
 */
const seePlaces = (app: AppPage) => app.page.locator('.leaflet-marker-icon[alt=""]').first().waitFor();

const search = async (app: AppPage, agent: string) => {
  await app.openDeepLink('cvn://main/cerca_servizi');
  await seePlaces(app);
  await pickSuggestion(app, 'Cerca luogo', 'Mil', 'Milano, MI, Italia');
  await seePlaces(app);
  await app.press('Agenzia');
  await seePlaces(app);
  await app.press('Agente');
  // Types the first four letters, "Robe" for Roberto Riva, and picks the full name from the
  // suggestions.
  await pickSuggestion(app, 'Inserisci un agente', agent.slice(0, 4), agent);
  await seePlaces(app);
  await app.press('Centri liquidazione');
  await app.press('Applica filtri');
  await seePlaces(app);
  // The steps build on each other: the clinic found here is opened from its marker, and the search
  // abroad starts once its details are closed.
  await searchClinics(app);
  await seePlaces(app);
  await app.page.locator('.leaflet-marker-icon[alt=""]').first().click();
  await app.press('Dettagli');
  await app.see('Cardiologia');
  await app.press('Chiudi');
  await app.press('Salute Piena');
  await app.press('Estero');
  await pickSuggestion(app, 'Cerca nazione estera', 'Fra', 'Francia');
  await app.press('Applica filtri');
  await app.page.getByTitle(/^Clinique du Parc/).waitFor();
};

const askForRefund = async (app: AppPage) => {
  await app.openDeepLink('cvn://main/apri_sinistro_salute');
  await app.press('Ho capito');
  await app.press('Salute Piena');
  await app.press('Consulta le tue richieste');
  await app.see(/sarà reindirizzato/);
  await app.back();
};

const keepWeatherPlaces = async (app: AppPage) => {
  await app.openDeepLink('cvn://main/apri_alert_meteo');
  await app.press('Ho capito');
  await app.see('Milano, MI, Italia');
  await pickSuggestion(app, 'Aggiungi nuovo luogo', 'Nap', 'Napoli, NA, Italia');
  await app.see('Questi sono i tuoi luoghi preferiti');
};

const openClaim = async (app: AppPage) => {
  await app.openDeepLink('cvn://main/apri_sinistro');
  await app.press('Casa Protetta');
  await pickToday(app);
  await app.type('Inserisci il tuo numero di telefono', '3355550112');
  await app.press('Continua');
  await app.press('Invia richiesta');
  await app.see(/^Grazie /);
  await app.press('Ok');
};

const chat = async (app: AppPage) => {
  // Customer service is closed at night.
  await app.page.clock.setFixedTime('2026-03-06T10:00:00');
  await app.openDeepLink('cvn://main/come_contattarci');
  await app.press('Chatta con noi');
  await app.see(/sarà reindirizzato/);
};

/**
 * Company, serial number and an agent to be found in that company's demo. As const keeps the
 * literal types, so company is '1' or '3' and not just a string.
 */
const shows = [
  ['1', 'A100001', 'Roberto Riva'],
  ['3', 'A300001', 'Laura Fabbri'],
] as const;

for (const [company, number, agent] of shows)
  walk(`every service works in the demo of company ${company}`, async ({ app, backend }) => {
    // This link leads to the page of the tow truck, which is why callTowTruck opens none itself
    // and has to come first.
    await app.open({ company, link: 'cvn://main/rovix24' });
    await app.signIn(number, number);
    await callTowTruck(app);
    await checkPlate(app);
    await search(app, agent);
    await askForRefund(app);
    await keepWeatherPlaces(app);
    await openClaim(app);
    // Goes last because it fixes the page's clock for the rest of the walk, while openClaim before
    // it picks today's date by the real time.
    await chat(app);
    await expectCalls(backend, '/ws/', 0);
  });
