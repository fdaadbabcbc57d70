import { mockDevice } from '@/platform/testing';
import type { InsuranceButtonModel } from '../cards/insuranceButton';
import type { InsuranceDetailModel } from '../detail/insuranceDetail';
import { BlackBoxType } from '../vocabulary/blackBoxType';
import { CardType } from '../vocabulary/cardType';
import { RequestRenew } from '../vocabulary/requestRenew';
import { Sector } from '../vocabulary/sectors';
import { toSections } from './toSections';

interface Case extends Partial<InsuranceDetailModel> {
  renew?: RequestRenew;
  isEmployeeAgency?: boolean;
}

const getSections = ({ renew, isEmployeeAgency = false, ...detail }: Case) =>
  toSections({
    detail: detail as InsuranceDetailModel,
    button: renew === undefined ? undefined : ({ renew } as InsuranceButtonModel),
    isEmployeeAgency,
  });

const list = (policy: Case) =>
  getSections(policy).map(({ data }) => data[0].map(({ title }) => title).join(', '));

beforeEach(() => mockDevice({}));

const { none, confirmed, notConfirmed } = RequestRenew;
const help = 'Servizio clienti, Contatta la mia agenzia';
const life = 'Versamento aggiuntivo, Riscatto, Altre richieste';
const requests = 'Sospensione o riattivazione, Altre richieste';
const curalis = { isCuralisProduct: true, insuranceCuralis: true };
const health = { productCode: '107', hasBooking: true };

const family = { labelWebType: 'PER_LA_PERSONA_E_LA_FAMIGLIA', renew: none };
const car = { labelWebType: 'PER_L_AUTO', renew: none };
const home = { labelWebType: 'PER_LA_CASA', renew: none };
const pension = { labelWebType: 'PER_LA_PREVIDENZA_COMPLEMENTARE', iorpProduct: '06', isActive: true };
const insuredOnly = { isArdeno: true, sector: Sector.v };

test.each<[string, Case, principal: string, secondary?: string, other?: string]>([
  ['any policy', { labelWebType: 'X', ...curalis, renew: none }, requests, help, 'Cerca servizi'],
  ['a policy without a button', { labelWebType: 'ALTRO' }, `, ${requests}`],
  [
    'a policy for health',
    { labelWebType: 'ALTRO', ...health, renew: notConfirmed },
    `Richiesta di rinnovo, ${requests}`,
    `Prenotazione prestazione, Rimborso salute, ${help}`,
  ],
  ['a life policy of others', { labelWebType: 'ALTRO', ...insuredOnly }, ''],

  [
    'a cash account',
    { ...car, ...curalis, insuranceCash: true },
    'Versamento aggiuntivo, Prelievo, Altre richieste, Gestione piano',
    help,
  ],
  ['savings', { labelWebType: 'PER_IL_RISPARMIO', ...curalis }, life, `${help}, Curalis`],
  ['savings of others', { labelWebType: 'PER_IL_RISPARMIO_E_L_INVESTIMENTO', isArdeno: true }, ''],
  [
    'savings of an employee',
    { labelWebType: 'PER_IL_RISPARMIO_E_L_INVESTIMENTO', isEmployeeAgency: true },
    `${life}, Consulta le tue richieste`,
  ],

  [
    'a pension',
    pension,
    'Nuova modifica, Consulta le tue richieste, Fai un\npreventivo, Richiesta informazioni, Reclamo',
  ],
  [
    'a pension that has ended',
    { ...pension, isActive: false },
    'Nuova modifica, Fai un\npreventivo, Richiesta informazioni, Reclamo',
  ],
  ['an old pension', { ...pension, iorpProduct: undefined }, life],
  ['a pension that Previnet runs', { ...pension, isPrevinet: true }, 'Area Previnet'],

  ['a family', family, requests, `Apertura sinistri, ${help}`],
  [
    'a life policy of a family, even of others',
    { ...family, ...insuredOnly, ...health },
    'Versamento aggiuntivo, Riscatto, Sospensione o riattivazione, Altre richieste',
    `Prenotazione prestazione, Rimborso salute, ${help}`,
  ],
  [
    'a family with telemedicine',
    { ...family, hasMedvolaProduct: true, productName: 'Sereni' },
    requests,
    `Apertura sinistri, Sereni, ${help}`,
  ],
  [
    'a family with telemedicine among its guarantees',
    { ...family, hasMedvolaProduct: true, hasMedvolaGuarantees: true },
    requests,
    `Apertura sinistri, Altri servizi, ${help}`,
  ],
  [
    'a profession of others',
    { labelWebType: 'PER_LA_PROFESSIONE', ...insuredOnly },
    '',
    `Apertura sinistri, ${help}`,
  ],
  ['a firm', { labelWebType: 'PER_L_IMPRESA', renew: confirmed, ...health }, `In attesa, ${requests}`],

  [
    'a home',
    { ...home, productCode: '25', ...curalis },
    requests,
    `Assistenza casa, Apertura sinistri, ${help}, Curalis`,
    'Sinistri collegati, Cerca servizi',
  ],
  [
    'a home of an employee',
    { ...home, productCode: '200156', renew: notConfirmed, isEmployeeAgency: true },
    'Richiesta di rinnovo, Modifica polizza, Annulla Polizza',
    `Assistenza casa, ${help}`,
  ],
  [
    'a car with a box',
    { ...car, blackBox: BlackBoxType.octo },
    requests,
    `Richiedi carroattrezzi, Apertura sinistri, ${help}`,
    'Scatola nera, Sinistri collegati, Verifica targa, Cerca servizi',
  ],
  [
    'a car of an employee',
    { ...car, isEmployeeAgency: true },
    'Sospensione, Modifica polizza, Annulla Polizza',
    `Richiedi carroattrezzi, Apertura sinistri, ${help}`,
    'Sinistri collegati, Verifica targa, Cerca servizi',
  ],
  [
    'a suspended car of an employee',
    { ...car, isEmployeeAgency: true, suspensionDate: '2026-05-01T00:00:00' },
    'Riattivazione, Modifica polizza, Annulla Polizza',
  ],
  [
    'a moped of an employee',
    { ...car, isEmployeeAgency: true, vehicleTypeCode: '05' },
    'Modifica polizza, Annulla Polizza',
  ],
  ['a suspended moped', { ...car, vehicleTypeCode: '05', suspensionDate: '2026-05-01T00:00:00' }, requests],
  [
    'a journey',
    { labelWebType: 'PER_I_VIAGGI', renew: notConfirmed },
    'Altre richieste',
    `Apertura sinistri, ${help}`,
    'Sinistri collegati, Cerca servizi',
  ],
])('the detail page has the right buttons for %s', (_, policy, ...wanted) => {
  expect(list(policy).slice(0, wanted.length)).toEqual(wanted);
});

test('the other company has its own products, and no quotation of pensions', () => {
  mockDevice({ company: '3' });
  expect(list(pension)[0]).toBe('Nuova modifica, Consulta le tue richieste, Richiesta informazioni, Reclamo');
  expect(list({ ...home, productCode: '25' })[1]).toBe(`Assistenza casa, ${help}`);
});

test.each([
  [none, false],
  [confirmed, false],
  [notConfirmed, true],
  [undefined, false],
])('the price of a renewal in state %s can be requested: %s', (renew, active) => {
  const [{ data }] = getSections({ labelWebType: 'PER_L_AUTO', renew });
  expect(data[0].some((button) => button.type === CardType.renew && button.active)).toBe(active);
});
