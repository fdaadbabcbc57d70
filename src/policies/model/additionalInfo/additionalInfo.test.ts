/*
 * Tests what a pressed button offers to its screens: the renewal or instalment data, and the
 * builders of price requests, web page texts and e-mails. Most tests go through `press`, which
 * makes a model from a button type, a few fields of raw info and a customer; the renewal event is
 * tested directly with `getRenewRequest`. The time is fixed for each test, because events and web
 * page texts contain a timestamp.
 */
import type { AgencyModel } from '@/access/models/agency';
import { UserModel } from '@/access/models/user';
import { clock } from '@/core/clock';
import { AdditionalInfoModel } from './additionalInfo';
import { getRenewRequest } from './requests/renew';

const now = clock.now;

beforeEach(() => {
  // Months count from 0, so this is 1 June 2024, 10:20:30 in the local time zone.
  clock.now = () => new Date(2024, 5, 1, 10, 20, 30).getTime();
});

// `clock` is a shared object; without this, the fixed time would remain after the test.
afterEach(() => {
  clock.now = now;
});

/**
 * Her only contract key is for agency 120, the same as `agenziaPolizza` in `info`; the renewal
 * event depends on that match.
 */
const anna = new UserModel({
  CodiceCliente: '7',
  Nome: 'Anna',
  Cognome: 'Bianchi',
  Email: 'anna@example.it',
  CodiceFiscale: 'BNC',
}).with({ knmnv: [{ agencyId: '120', knmnv: 'K' }] });

/**
 * Has no first or last name, so the payer's name must come from the company name and the fiscal
 * code from the VAT number.
 */
const company = new UserModel({
  DescTipoCliente: 'Società',
  RagioneSociale: 'Vitali S.r.l.',
  PartitaIva: '012',
});

/**
 * Has just the three fields that the e-mails read; the cast stands in for the others.
 */
const agency = { email: 'agenzia@example.it', iban: 'IT1', countName: 'Agenzia' } as AgencyModel;

/**
 * The policy number has two forms: `numPolizza` goes into the reason for payment, `polizzaEstesa`
 * into the renewal event.
 */
const info = { agenziaPolizza: '120', numPolizza: '1/2', polizzaEstesa: '1012' };

/**
 * `more` is spread last, so a test can override the common info. URL encoding would change the "/"
 * and "+" of the key, which shows whether a request encodes it.
 */
const press = (type: string, more: Record<string, string> = {}, user = anna) =>
  new AdditionalInfoModel({ type, additionalInfo: { ...info, ...more } }, user, 'a/b+');

test.each([
  ['BTT_RINNOVO', ['installment', 'webView']],
  ['BTT_RINNOVO_MEF', ['installment', 'webView']],
  ['BTT_CHIEDI_RINNOVO', ['quotation']],
  ['BTT_PAGA_RATA', ['installment']],
  ['BTT_CONCLUDI_ACQUISTO', ['webView']],
  ['BTT_RIPR_EMISSIONE', ['webView']],
  ['BTT_VAI_IN_AGENZIA', []],
])('the button %s can send the requests %p', (type, requests) => {
  // Sorting makes the order of the properties irrelevant, so the expected names must be in
  // alphabetical order. `BTT_VAI_IN_AGENZIA` has no reader and thus no `requests`, which counts as
  // an empty list.
  expect(Object.keys(press(type).requests ?? {}).sort()).toEqual(requests);
});

test('a renewal has its premiums and the end of its days of grace', () => {
  // Without `dataScadenzaQuota` the expiration is `dataScadenza`: 20 June plus 15 days of grace
  // gives 5 July. Amounts lose the thousands separator and get two decimals, so "1.200,5" becomes
  // "1200,50".
  const { hasRenew, renew } = press('BTT_RINNOVO', {
    dataScadenza: '20/06/2024',
    ggMora: '15',
    premioLordoAnnuo: '1.200,5',
    importoTotaleTitolo: '80,5',
    canalePolizza: 'TRADIZIONALE',
    scatolaNera: '2',
  });
  expect(hasRenew).toBe(true);
  expect(renew).toMatchObject({
    expiration: '20/06/2024',
    deadline: '05/07/2024',
    annualPrize: '1200,50',
    installmentPrize: '80,50',
    traditional: true,
    blocked: false,
    causal: 'Anna Bianchi, 1/2',
    codeBlackBox: '2',
  });
  // Without `ggMora` there are no days of grace, and the deadline is the expiration itself.
  expect(press('BTT_RINNOVO_MEF', { dataScadenza: '30/05/2024' })).toMatchObject({
    hasRenew: false,
    renew: { deadline: '30/05/2024' },
  });
});

test('a company pays under its own name', () => {
  const { installment, requests } = press('BTT_PAGA_RATA', {}, company);
  expect(installment?.causal).toBe('Vitali S.r.l., 1/2');
  expect(requests?.installment?.(agency, { isUser: false }).mailParameters).toMatchObject({
    Denominazione: 'Vitali S.r.l.',
    CodiceFiscaleCliente: '012',
  });
  // A company has no last name, so its whole name goes into `Cognome`.
  const { quotation } = press('BTT_CHIEDI_RINNOVO', {}, company).requests ?? {};
  expect(quotation?.Preventivo.Cognome).toBe('Vitali S.r.l.');
});

test.each([
  ['4', '2RW3'],
  ['5', '2RW1'],
])('the event of a renewal in band %s is %s', (fasciaRinnovo, IdEvento) => {
  const pressed = { type: 'BTT_RINNOVO', info: { ...info, fasciaRinnovo }, user: anna, key: 'a/b+' };
  const event = getRenewRequest(pressed, '10,00');
  expect(event).toMatchObject({
    Evento: { IdEvento, ImportoCoupon: '10,00' },
    Polizza: { NumeroPolizza: '1012' },
    Preventivo: { UtenzaWeb: '7', Knmnv: 'K' },
    ChiavePolizza: 'a/b+',
  });
  // The offset depends on the time zone of the machine that runs the test, so any is accepted.
  expect(event?.Evento.Timestamp).toMatch(/^2024-06-01T10:20:30[+-]\d\d:\d\d$/);
});

// Anna has a key for agency 120 but none for 134, so no event can be made for this policy.
test('without a contract key at the agency there is no event', () => {
  const elsewhere = { ...info, agenziaPolizza: '134' };
  expect(getRenewRequest({ type: 'BTT_RINNOVO', info: elsewhere, user: anna, key: 'A' })).toBeUndefined();
});

test.each([
  [{ canalePolizza: 'TRADIZIONALE', originePolizza: '3' }, ['38', '001', 'PC']],
  [{ canalePolizza: 'TRADIZIONALE', originePolizza: '1' }, ['38', '001', 'SP']],
  [{ canalePolizza: 'WEB' }, ['12', '004', 'XX']],
])('the price request of a renewal %p has the codes %p', (more, codes) => {
  // These codes come with the button. Only the web policy keeps them; for a traditional one they
  // are replaced, and `originePolizza` decides the last: '3' gives PC, '1' gives SP.
  const own = { fasciaRinnovo: '3', CodiceAzione: '12', CodiceCanale: '004', CodicePortafoglio: 'XX' };
  const request = press('BTT_CHIEDI_RINNOVO', { ...own, ...more }).requests?.quotation?.Preventivo;
  expect([request?.CodiceAzioneEseguita, request?.CodiceCanale, request?.CodicePortafoglio]).toEqual(codes);
});

test('web pages get the policy key unencoded, and a timestamp in ticks', () => {
  // BigInt is needed because the milliseconds times 10000 are about 1.7 × 10^16, beyond the
  // integers that a number holds exactly.
  const ticks = `${BigInt(clock.now()) * 10000n + 621355968000000000n}`;
  const renewal = `CODICECLIENTE=7&POLIZZA=a/b+&TV=0&TIPOBOTTONE=BTT_RINNOVO&TIPOPOLIZZA=FULL&TIMESTAMP=${ticks}`;
  const { webView } = press('BTT_RINNOVO').requests!;
  // The argument marks a sale proposal and changes nothing but `TV`.
  expect([webView?.(), webView?.(true)]).toEqual([renewal, renewal.replace('TV=0', 'TV=1')]);
  expect(press('BTT_CONCLUDI_ACQUISTO').requests?.webView?.()).toBe(
    `CODICECLIENTE=7&TIPOBOTTONE=BTT_CONCLUDI_ACQUISTO&POLIZZA=a/b+&TIPOPOLIZZA=IN_EMISSIONE&TIMESTAMP=${ticks}`,
  );
});

// Of 10,40, a voucher of 9,40 leaves 1,00 to pay and has codes that depend on the button. One of
// 10,00 leaves only 0,40 and gets the same codes as one that covers everything, whichever the
// button.
test.each([
  ['BTT_RINNOVO', undefined, 'SHP001', 'SHP002'],
  ['BTT_RINNOVO_MEF', '9,40', 'SHP005', 'SHP006'],
  ['BTT_RINNOVO', '10,00', 'SHP009', 'SHP010'],
  ['BTT_PAGA_RATA', undefined, 'SHP003', 'SHP004'],
  ['BTT_PAGA_RATA', '9,40', 'SHP007', 'SHP008'],
  ['BTT_PAGA_RATA', '10,40', 'SHP009', 'SHP010'],
])(
  'the button %s for 10,40 €, with a voucher of %s, sends the e-mails %s and %s',
  (type, refund, ...codes) => {
    const write = press(type, { impQuietanza: '0,00', importoTotaleTitolo: '10,40' }).requests!.installment!;
    // The agency's e-mail is written first and the customer's second, in the order of the last two
    // columns.
    const written = [false, true].map((isUser) => write(agency, { isUser, refund }).mailRegisteredCode);
    expect(written).toEqual(codes);
  },
);

test('the e-mails about a renewal and an instalment contain the amount and the payee', () => {
  // The two amounts differ on purpose, to show which one an e-mail uses: `impQuietanza` is the
  // whole premium, `importoTotaleTitolo` the one the customer has seen.
  const more = {
    impQuietanza: '1.200,50',
    importoTotaleTitolo: '600,25',
    dataScadenza: '20/06/2024',
    dataScadenzaQuota: '20/12/2023',
  };
  const write = (type: string) => press(type, more).requests!.installment!;
  // A voucher is subtracted from the premium shown, not from `impQuietanza`: 600,25 − 50,00 =
  // 550,25.
  expect(write('BTT_RINNOVO')(agency, { isUser: true, refund: '50,00' })).toMatchObject({
    mailParameters: {
      Mail: 'anna@example.it',
      Iban: 'IT1',
      IntestatarioContoAgenzia: 'Agenzia',
      ChiavePolizza: 'a/b+',
      Premio: '550,25',
      ImportoRistorno: '50,00',
      DataScadenzaRata: undefined,
    },
  });
  // Without a voucher, a renewal prefers `impQuietanza` to the premium shown.
  expect(write('BTT_RINNOVO')(agency, { isUser: false }).mailParameters).toMatchObject({
    Mail: 'agenzia@example.it',
    Premio: '1200,50',
  });
  // If `impQuietanza` is missing, the premium shown takes its place.
  const withoutReceipt = press('BTT_RINNOVO', { importoTotaleTitolo: '600,25' }).requests!.installment!;
  expect(withoutReceipt(agency, { isUser: true }).mailParameters.Premio).toBe('600,25');
  // An instalment ignores `impQuietanza`, leaves out the policy key and, unlike a renewal, has the
  // due date from `dataScadenzaQuota`.
  expect(write('BTT_PAGA_RATA')(agency, { isUser: true }).mailParameters).toMatchObject({
    ChiavePolizza: undefined,
    Premio: '600,25',
    ImportoRistorno: undefined,
    DataScadenzaRata: '20/12/2023',
  });
});
