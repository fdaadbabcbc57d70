import { openLoadingModal } from '@/core/navigation/loadingModal';
import { navigateBack, navigateTo } from '@/core/navigation/navigator';
import { heard, recordHeard } from './heard';
import { closeScreens, openApp, openScreen, settle, signIn } from './openApp';
import { press } from './press';

let close: () => Promise<unknown>;

beforeAll(async () => {
  recordHeard();
  close = await openApp();
  await signIn();
});

beforeEach(() => heard.splice(0));

afterEach(closeScreens);

afterAll(() => close());

const goBack = async () => {
  navigateBack();
  await settle();
};

test('screen readers stay in the tour while it covers the page', async () => {
  await openScreen('SettingsOptions');
  await goBack();
  for (const button of ['Continua', 'Continua', 'Fine']) await press(button);
  expect(heard).toEqual(['Impostazioni']);
  await openScreen('Insurance');
  await openScreen('Error');
  await goBack();
  for (const button of ['Continua', 'Fine']) await press(button);
  expect(heard.slice(1)).toEqual(['Guida Serena', 'Ops! Qualcosa è andato storto... Riprova più tardi']);
});

test('screen readers stay in a question that opens with its page', async () => {
  await openScreen('AlertWeather');
  // Closes the explanation that opens first.
  await goBack();
  expect(heard).toEqual(['Come funziona il servizio Alert Meteo?']);
});

test.each([
  ['Insurance', 'Guida Serena'],
  ['InsuranceSelect', 'Polizze'],
  ['DiscoverRenewal', 'Proposta di rinnovo'],
  ['AccidentDetail', 'Sinistro aperto'],
  ['YourAgency', 'La tua agenzia'],
  ['SearchServices', 'Cerca servizi'],
  ['ProfileAccessData', 'Dati di accesso'],
] as const)('screen readers move to the title of %s, and back to that of Home', async (name, title) => {
  await openScreen(name);
  await goBack();
  expect(heard).toEqual([title, 'Ciao Silvia']);
});

test('screen readers stay on a tab that is pressed, but follow a link to another tab', async () => {
  await press('Profilo');
  await press('Menu');
  expect(heard).toEqual([]);
  await openScreen('Notifications');
  await openScreen('SettingsOptions');
  await goBack();
  expect(heard).toEqual(['Notifiche', 'Impostazioni', 'Notifiche']);
  await openScreen('Home');
});

test('screen readers follow the panel of a policy', async () => {
  await openScreen('Insurance');
  await press('Gestisci la tua polizza');
  await press('Chiudi');
  expect(heard).toEqual(['Guida Serena', 'Gestisci polizza', 'Guida Serena']);
});

test('screen readers move to the title of a form, and back to it from a modal', async () => {
  await openScreen('Requests');
  navigateTo('Error', { title: 'Riprova' });
  await settle();
  navigateBack();
  await settle();
  expect(heard).toEqual(['Altre richieste', 'Riprova', 'Altre richieste']);
});

test('the result of a quick request is read, but not the modals before it', async () => {
  const closeModal = openLoadingModal();
  await jest.advanceTimersByTimeAsync(300);
  closeModal();
  navigateTo('Success', { title: 'Inviata' });
  await settle();
  expect(heard).toEqual(['Inviata']);
});

test('screen readers follow the pages of a flow, forward and back', async () => {
  await openScreen('Questionnaire');
  await press('3.000');
  await press('Continua');
  await press('Indietro');
  const [first, second, ...rest] = heard;
  expect(second).not.toBe(first);
  expect(rest).toEqual([first]);
});
