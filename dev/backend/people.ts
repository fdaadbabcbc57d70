import type { ClientRecord } from '@/access/models/clientRecord';
import { REQUEST_CODE } from '@/core/kinds/requestCode';
import type { DeviceRecord } from '@/home/notifications/models/notificationsConfig';
import { getInsuranceFromDataMatrix, isDataMatrix } from '@/policies/model/documents/dataMatrix';
import type { NativeConfiguration } from '@/platform/shell';
import { Flags } from '@/access/models/privacyFlags';
import type { LeadRecord } from '@/requests/statuses/leads';
import { createBookings } from './samples/health/bookings';
import { createClaim, createClaimsWithoutDetail } from './samples/policies/claims';
import { corvena } from './samples/customers/corvena';
import { lusenta } from './samples/customers/lusenta';
import { membershipOf } from './samples/home/loyalty';
import { createNotifications } from './samples/home/notifications';
import { createRefunds } from './samples/policies/refunds';
import { createPolicy, type PolicyState } from './samples/policies/policies';
import { findJob } from './samples/access/professions';
import type { SampleCustomer } from './samples/customers/sampleCustomer';
import { createTickets } from './samples/pension/tickets';
import { weatherPlacesOf } from './samples/services/weatherPlaces';

export const LOCAL_PASSWORD = 'Locale2026!';

export type Company = NativeConfiguration['company'];

const customerRoles = { '1': 'g_ostreviacvn_assicurati', '3': 'g_ostrevialsn_assicurati' };

/** The customer's record in the gateway's format. */
type Client = ClientRecord & { CodiceCliente: string; CodiceAgenzia: string };

const consents = Object.fromEntries(Object.keys(Flags).map((flag) => [flag, '1']));

const createClient = (company: Company, sample: SampleCustomer): Client => {
  const [Nome, Cognome, born] = sample.person ?? [];
  const [type, street, number, cap, city, province] = sample.address ?? [];
  return {
    IamID: `iam-${sample.code}`,
    ChiaveUnivoca: `${company}-${sample.code}`,
    CodiceCliente: sample.code,
    CodiceUtente: sample.code,
    CodiceUtenteLogin: sample.email,
    CodiceAgenzia: sample.agency,
    CodiceTipoCliente: '01',
    DescTipoCliente: 'Persona fisica',
    CodiceVersionePrivacy: '4',
    CodiceVersionePrivacyAttuale: '4',
    ConsensoContrattualeElettronico: true,
    CodiceFiscale: sample.fiscalCode,
    Nome,
    Cognome,
    Datanascita: born && `${born}T00:00:00`,
    Email: sample.email,
    NumeroCellulare: sample.phone,
    TipoToponimoStandard: type,
    NometoponimoStandard: street,
    NumeroCivicoStandard: number,
    Cap: cap,
    NomeLocalitaItaliano: city,
    Provincia: province,
    Segmenti: ['BASE'],
    ConvenzioniAttive: [],
    ...consents,
    ...findJob(sample.job),
    ...sample.more,
  };
};

const nameOf = ({ Nome, Cognome, RagioneSociale }: Client) => RagioneSociale ?? `${Nome} ${Cognome}`;

const createPolicies = (company: Company, client: Client, sample: SampleCustomer) => {
  const { code, agency } = sample;
  const holder = { company, code, agency, name: nameOf(client) };
  const states: [PolicyState, SampleCustomer['policies']?][] = [
    ['V', sample.policies],
    ['A', sample.archived],
    ['P', sample.offered],
  ];
  return states
    .flatMap(([state, policies = []]) => policies.map((policy) => ({ policy, state })))
    .map(({ policy, state }, index) =>
      createPolicy(holder, typeof policy === 'string' ? { product: policy } : policy, state, index + 1),
    );
};

const dataChangeAt = (CodiceAgenzia: string): LeadRecord => ({
  CodiceAgenzia,
  Azione: String(REQUEST_CODE.editPersonalData),
  Guid: 'data-change',
});

const createPerson = (company: Company, sample: SampleCustomer) => {
  const client = createClient(company, sample);
  const policies = createPolicies(company, client, sample);
  return {
    about: sample.about,
    company,
    email: sample.email,
    password: LOCAL_PASSWORD,
    account: sample.account ?? 'active',
    roles: sample.isForeignToCompany ? [] : [customerRoles[company]],
    hasPermission: Boolean(sample.hasPermission),
    loyalty: membershipOf(sample.loyalty),
    /** Whether the customer still has to see the gift of the loyalty programme. */
    hasGift: Boolean(sample.loyalty),
    services: sample.services ?? {},
    client,
    policies,
    claims: policies.flatMap((policy) => [
      ...(sample.claims?.[policy.product] ?? []).map((status, index) => createClaim(policy, status, index)),
      ...(sample.claimsWithoutDetail === policy.product ? createClaimsWithoutDetail(policy) : []),
    ]),
    /** Requests to pension funds. */
    tickets: policies.flatMap(createTickets),
    /** Past bookings, on the first health policy. */
    bookings: policies
      .filter(({ product }) => product === 'health')
      .slice(0, 1)
      .flatMap(createBookings),
    /** Points for walking, once a phone has reported steps. */
    movePoints: sample.movePoints,
    weatherPlaces: weatherPlacesOf(sample.weatherPlaces),
    notifications: policies.length > 0 ? createNotifications(policies) : [],
    /** Vouchers. Payments and renewals spend them. */
    refunds: client.Segmenti?.includes('RISTORNI') ? createRefunds(sample.vouchers) : [],
    /** Requests that the agency hasn't processed yet. */
    leads: sample.isChangingData ? [dataChangeAt(sample.agency)] : [],
    /** Phones that receive push notifications. */
    devices: [] as DeviceRecord[],
  };
};

export type Person = ReturnType<typeof createPerson>;

export const createPeople = () => [
  ...corvena.map((sample) => createPerson('1', sample)),
  ...lusenta.map((sample) => createPerson('3', sample)),
];

export const isRegistered = ({ account }: Person) => account !== 'missing';

export const signsInAs =
  (email = '') =>
  (person: Person) =>
    isRegistered(person) && person.email === email.trim().toLowerCase();

/** Persons are identified by their fiscal code, companies by their VAT number. */
export const isHolderOf =
  (code = '') =>
  ({ client }: Person) =>
    code !== '' && [client.CodiceFiscale, client.PartitaIva].includes(code.toUpperCase());

/** The number may be typed, with or without its slash, or scanned from the paper policy. */
export const holdsPolicy = (text = '') => {
  const number = isDataMatrix(text) ? getInsuranceFromDataMatrix(text) : text;
  return ({ policies }: Person) =>
    policies.some(({ record }) => record.NumeroPolizza.replace('/', '') === number.replaceAll('/', ''));
};
