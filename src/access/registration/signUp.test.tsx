import { act, fireEvent, screen } from '@testing-library/react';
import { AxiosError } from 'axios';
import { demoFile } from '@/app/demo/testing';
import {
  goBack,
  openApp,
  press,
  encryptedResponse,
  advanceTimers,
  getCurrentScreen,
  type,
  valueOf,
} from '@/app/testing';
import { ApiPaths } from '@/core/backend/apiPaths';
import { getUseMockData } from '@/core/demo/selectors';

const ADULT = 'BNCNNA84D52F205K';
const MINOR = 'RSSMRA15A01H501X';
const VAT = '01234560157';

const USERS = 'GetCodiceClienteByCodiceUtenteLoginCrypt';
const STATUS = 'GetStatoRegistrazioneCrypt';
const PERMISSION = 'VerificaAbilitazioneMinorenne/v1.0';
const CLIENT = 'RetrieveUtenzaWeb';
const OWNER = 'GetAnagraficaClienteCrypt';
const REGISTRATION = 'RegistrazioneUtenzaCIAM';

const owner = { CodiceCliente: 77, CodiceTipoCliente: '01', Nome: 'Anna', Cognome: 'Bianchi' };

/** Responses for a customer without an account. */
const newcomer = {
  [USERS]: encryptedResponse([]),
  [STATUS]: encryptedResponse([]),
  [CLIENT]: { data: { Success: true, UtenzaWeb: 77 } },
  [OWNER]: encryptedResponse(owner),
  [REGISTRATION]: { data: { Success: true } },
};
const registered = encryptedResponse([{ CodiceCliente: '77', RegistrazioneCompletata: true }]);
const nonsense = { data: { Data: 'not a list' } };
const permission = (Autorizzato: boolean) => ({
  data: { VerificaAbilitazioneMinorenneResult: { Autorizzato } },
});

const failOffline = () => Promise.reject(new AxiosError('Network Error'));

const REGISTERED = "L'utenza risulta già registrata";
const UNCHECKED = 'Si è verificato un errore. Riprova più tardi';
const LATER = 'Si è verificato un errore, si prega di riprovare più tardi';
const UNKNOWN = 'I dati che hai inserito non sono stati riconosciuti';
const TOO_YOUNG = /appartiene ad un minorenne/;

const confirm = async (code: string) => {
  type('Email', 'anna@example.it');
  type('Codice fiscale/P.Iva', code);
  await press('Continua');
};

const choosePassword = async () => {
  type('Telefono', '335 555 0101');
  type('Crea password', 'Segreta!1');
  await advanceTimers();
};

test.each([
  ['an address in use', ADULT, { [USERS]: encryptedResponse(['12']) }, REGISTERED],
  ['an invalid response', ADULT, { [USERS]: nonsense }, UNCHECKED],
  ['a company with an account', VAT, { [STATUS]: registered }, REGISTERED],
  ['a minor without permission', MINOR, { [PERMISSION]: permission(false) }, TOO_YOUNG],
  ['a minor whose check fails', MINOR, {}, TOO_YOUNG],
  ['a minor with an account', MINOR, { [PERMISSION]: permission(true), [STATUS]: registered }, TOO_YOUNG],
  ['an unknown customer', ADULT, { [CLIENT]: { data: { Success: false } } }, UNKNOWN],
  ['a customer while offline', ADULT, { [CLIENT]: failOffline }, UNCHECKED],
])('the sign-up by e-mail rejects %s and keeps the input', async (_, code, responses, text) => {
  await openApp({ ...newcomer, ...responses });
  await press('Registrati');
  await confirm(code);
  expect(screen.getByText(text)).toBeTruthy();
  expect(valueOf('Codice fiscale/P.Iva')).toBe(code);
});

test('a fiscal code corrected to a VAT number is checked and registered as that alone, once', async () => {
  const { requestsTo } = await openApp(newcomer);
  await press('Registrati');
  await confirm(ADULT);
  await goBack();
  await confirm(VAT);
  expect(requestsTo(CLIENT).at(-1)).toMatchObject({ PartitaIVA: VAT });
  expect(requestsTo(CLIENT).at(-1)).not.toHaveProperty('CodiceFiscale');

  await choosePassword();
  await press('Singoli consensi.');
  await press('No');
  await goBack();
  const button = screen.getByText('Crea account');
  act(() => {
    button.click();
    button.click();
  });
  await advanceTimers();

  expect(requestsTo(REGISTRATION)).toEqual([
    expect.objectContaining({
      CodiceCliente: '77',
      PartitaIva: VAT,
      Nome: '-',
      Telefono: '3355550101',
      Email: '<anna@example.it>',
      Pwd: '<Segreta!1>',
      CodiceTipoCliente: '02',
      ConsensoContrattualeElettronico: '1',
      FlagPrivacyDatiPersonali: '1',
      FlagPrivacyComunicazioniConcorsiDigitale: '0',
    }),
  ]);
  expect(requestsTo(REGISTRATION)[0]).not.toHaveProperty('CodiceFiscale');
  expect(screen.getByText('Il tuo account è quasi pronto')).toBeTruthy();
  await press('Ho capito');
  expect(getCurrentScreen()).toBe('Login');
});

test('a failed registration shows an error, sends nothing else, and can be retried', async () => {
  let isCipherDown = true;
  let users: string[] = [];
  const { requestsTo } = await openApp({
    ...newcomer,
    [USERS]: () => encryptedResponse(users),
    EncryptAES: ({ Data }) =>
      isCipherDown && Data === 'Segreta!1' ? { status: 500 } : { data: { Result: `<${Data}>` } },
  });
  await press('Registrati');
  await confirm(ADULT);
  await choosePassword();

  await press('Crea account');
  expect(screen.getByText(/Qualcosa è andato storto/)).toBeTruthy();
  await press('Ho capito');

  isCipherDown = false;
  users = ['77', '12'];
  await press('Crea account');
  expect(screen.getByText('Email già registrata, aggiorna i tuoi dati')).toBeTruthy();
  await press('Ho capito');
  expect(requestsTo(REGISTRATION)).toEqual([]);

  users = ['77'];
  await press('Crea account');
  expect(requestsTo(REGISTRATION)).toHaveLength(1);
});

const signUpByPolicy = async () => {
  await press('Registrati');
  await press('clicca qui per registrarti con il numero della tua polizza');
};

test.each([
  ['data that cannot be encrypted', { EncryptAES: { status: 500 } }, UNKNOWN],
  ['an unknown policy', { [OWNER]: { data: {} } }, LATER],
  ['a customer with an account', { [STATUS]: registered }, REGISTERED],
  ['an invalid response', { [STATUS]: nonsense }, UNCHECKED],
])('the sign-up by policy rejects %s', async (_, responses, text) => {
  await openApp({ ...newcomer, ...responses });
  await signUpByPolicy();
  await press('Inserisci manualmente');
  type('Numero polizza', '120/0000017');
  type('Codice fiscale/P.Iva', ADULT);
  await press('Continua');
  expect(screen.getByText(text)).toBeTruthy();
});

test.each([
  ['120/0000017', ADULT],
  ['A123456', 'A123456'],
])('while %s and %s are checked, the form can be neither closed nor changed', async (policy, code) => {
  await openApp({ ...newcomer, 'agents-cvn': () => new Promise(() => {}) });
  await signUpByPolicy();
  await press('Inserisci manualmente');
  type('Numero polizza', policy);
  type('Codice fiscale/P.Iva', code);
  await advanceTimers();
  fireEvent.click(screen.getAllByText('Continua').at(-1)!);
  expect(getCurrentScreen()).toBe('LoadingModal');
});

const CODE = `#CV#${'0'.repeat(25)}120 01 0000017`;

const scan = async (detail: string) => {
  act(() => void window.dispatchEvent(new CustomEvent('scan', { detail })));
  await advanceTimers();
};

test('a scanned policy fills in its number, and its code is what is checked', async () => {
  const { requestsTo } = await openApp(newcomer, '3');
  await signUpByPolicy();
  await press('Scansiona la polizza');

  await scan('something else');
  expect(screen.getByText('Per favore inquadra il QRCode corretto')).toBeTruthy();
  await press('Ho capito');
  await scan('something else');
  expect(getCurrentScreen()).toBe('QRCodeReader');

  await scan(CODE);
  await scan(CODE);
  expect(getCurrentScreen()).toBe('InsuranceRegistration');
  expect(valueOf('Numero polizza')).toBe('120/0000017');

  type('Numero polizza', '999');
  type('Codice fiscale/P.Iva', ADULT);
  await press('Continua');
  expect(JSON.parse(String(requestsTo('EncryptAES')[0].Data))).toEqual({
    CodiceFiscale: ADULT,
    Compagnia: '3',
    StringaUnicaRegistrazione: CODE,
    TimeStamp: expect.stringMatching(/^2026-05-04T10:00:\d\d[+-]\d\d:\d\d$/),
  });
  expect(getCurrentScreen()).toBe('Credentials');
});

test('an e-mail that was not found can be corrected after the sign-up by policy', async () => {
  const { requestsTo } = await openApp({ ...newcomer, [CLIENT]: { data: { Success: false } } });
  await press('Registrati');
  await confirm(ADULT);
  await press('Utilizza il tuo numero di polizza');
  type('Numero polizza', '120/0000017');
  await press('Continua');
  expect(screen.getByText(/diventerà la Tua nuova mail di contatto/)).toBeTruthy();
  expect(valueOf('Email')).toBe('anna@example.it');

  type('Email', 'anna.bianchi@example.it');
  await choosePassword();
  await press('Crea account');
  expect(requestsTo(REGISTRATION)).toEqual([
    expect.objectContaining({
      CodiceCliente: '77',
      CodiceFiscale: ADULT,
      Email: '<anna.bianchi@example.it>',
      NumPolizza: '1200000017',
    }),
  ]);
});

test('input of one kind of sign-up is not used by another', async () => {
  let status = registered;
  const { requestsTo } = await openApp({ ...newcomer, [STATUS]: () => status });
  await signUpByPolicy();
  await press('Scansiona la polizza');
  await scan(CODE);
  await goBack();

  await press('Inserisci manualmente');
  type('Numero polizza', '134/5');
  type('Codice fiscale/P.Iva', ADULT);
  await press('Continua');
  expect(requestsTo('EncryptAES')[0].Data).toContain('"134/5"');
  await press('Ho capito');
  await goBack();
  await goBack();

  status = newcomer[STATUS];
  await confirm(ADULT);
  await choosePassword();
  await press('Crea account');
  expect(requestsTo(REGISTRATION)).toHaveLength(1);
  expect(requestsTo(REGISTRATION)[0]).not.toHaveProperty('NumPolizza');
});

test('a demo that failed to start, or was left, never responds to a customer', async () => {
  let agents: string[] = [];
  const { getState, requestsTo } = await openApp({
    ...newcomer,
    'agents-cvn': () => demoFile(agents),
    'data-cvn': demoFile({ [ApiPaths.getClientUserWeb]: { UtenzaWeb: '99' } }),
  });
  await press('Registrati');
  type('Email', 'A123456');
  type('Codice fiscale/P.Iva', 'A123456');
  await press('Continua');
  expect(screen.getByText('Utente non valido.')).toBeTruthy();
  expect(getUseMockData(getState())).toBe(false);
  await press('Ho capito');

  agents = ['A123456'];
  await press('Continua');
  expect(getCurrentScreen()).toBe('Credentials');
  expect(requestsTo(CLIENT)).toEqual([]);
  await goBack();

  await confirm(ADULT);
  expect(requestsTo(CLIENT)).toHaveLength(1);
});
