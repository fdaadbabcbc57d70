import { openLoadingModal, openLoadingScreen } from '@/core/navigation/loadingModal';
import { navigateBack, navigateTo } from '@/core/navigation/navigator';
import { FormType } from '@/profile/formType';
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

const renewSession = async () => {
  const closeLoading = openLoadingScreen();
  await settle();
  closeLoading();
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
  const row = 'Veicoli e viaggi';
  await press(row);
  await goBack();
  await openScreen('Notifications');
  await openScreen('SettingsOptions');
  await goBack();
  await openScreen('Menu');
  expect(heard).toEqual([row, row, 'Notifiche', 'Impostazioni', 'Notifiche', 'Menu']);
  await openScreen('Home');
});

test('screen readers return to what was pressed on each screen, also after the session is renewed', async () => {
  await openScreen('Insurance');
  await press('Scopri rinnovo');
  await renewSession();
  await goBack();
  await renewSession();
  const [title, button] = ['Proposta di rinnovo', 'Scopri rinnovo'];
  expect(heard).toEqual(['Guida Serena', title, title, button, button]);
});

test('screen readers move to the title of an open page that a link or a summary returns to', async () => {
  await openScreen('Insurance');
  await press('Scopri rinnovo');
  await openScreen('Insurance');
  await openScreen('Cancellation');
  await press('Motivazione');
  await press('Disdetta');
  await openScreen('RequestSummary');
  await press('Modifica');
  const [policy, form] = ['Guida Serena', 'Annulla polizza'];
  expect(heard).toEqual([policy, 'Proposta di rinnovo', policy, form, `La tua richiesta di ${form}`, form]);
});

test('screen readers return to the title if the pressed button is gone', async () => {
  await press('Chiudi');
  await renewSession();
  expect(heard).toEqual(['Ciao Silvia']);
});

test('screen readers return to the field whose sheet was used', async () => {
  navigateTo('ProfileEdit', { formType: FormType.JOB, title: 'Professione' });
  await settle();
  await press('Condizione professionale');
  await press('Non occupato');
  await renewSession();
  expect(heard).toEqual(['Professione', 'Condizione professionaleNon occupato']);
});

test('screen readers follow the panel of a policy, and return to the button that opens it', async () => {
  const [title, button] = ['Gestisci polizza', 'Gestisci la tua polizza'];
  await openScreen('Insurance');
  for (const name of [button, 'Chiudi', button, 'Chiudi']) await press(name);
  await renewSession();
  expect(heard).toEqual(['Guida Serena', title, button, title, button, button]);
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
  await press('Non so');
  await renewSession();
  await press('Continua');
  await renewSession();
  await press('Indietro');
  const [first, pressed, second, ...rest] = heard;
  expect(pressed).toContain('Non so');
  expect(second).not.toBe(first);
  expect(rest).toEqual([second, first]);
});
