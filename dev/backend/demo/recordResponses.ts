import type { ApiParams } from '@/core/backend/apiParams';
import { ApiPaths } from '@/core/backend/apiPaths';
import { getMockDataKey } from '@/core/demo/mockDataKey';
import { decrypt, encrypt } from '../cipher';
import { contractKeyOf } from '../gateway/access/customer';
import { endpoints } from '../gateway/endpoints';
import { findEndpoint } from '../gateway/findEndpoint';
import { mapHandlers } from '../maps';
import { isRegistered, type Company, type Person } from '../people';
import { HttpError } from '../httpError';
import { places } from '../samples/services/addresses';
import { createDatabase } from '../database';
import { demoRequestParams } from './requestParams';

type Responses = Record<string, any>;

/** These customers have policies of every kind, so that each page of the demo has content. */
const demoCustomers = ['carla.fontana@example.it', 'teresa.longo@example.it'];

/** Recorded for a person who isn't registered yet. All other paths are recorded for the demo's customer. */
const signUpPaths: string[] = [
  ApiPaths.getClientUserWeb,
  ApiPaths.getClientRegistryCrypt,
  ApiPaths.registrationStatus,
  ApiPaths.registrationUserCrypt,
  ApiPaths.getUnder18IsEnabled,
  ApiPaths.postRegistration,
];

const callsOf = (path: string, person: Person): ApiParams[] => {
  if (path === ApiPaths.getCampaignsUser)
    return ['campagne', 'iniziative'].map((list) => ({
      apiPath: `${path}/${person.client.CodiceCliente}/${list}`,
    }));
  const asked = demoRequestParams[path]?.(person) ?? [{}];
  return asked.map((params) => ({ apiPath: path, params: { ...params } }));
};

const SESSION = 'demo';

/** Parameters about a person, for all endpoints together. */
const paramsOf = (person: Person) => {
  const { client, policies, email, password } = person;
  const { CodiceCliente, CodiceFiscale, CodiceAgenzia } = client;
  const question = {
    Email: email,
    CodiceFiscale,
    StringaUnicaRegistrazione: policies[0].record.NumeroPolizza,
    SoloSeRegistrato: true,
  };
  return {
    Compagnia: person.company,
    CodiceCliente,
    CodiceFiscale,
    CodiceAgenzia,
    CodiceUtenteLogin: email,
    Email: email,
    IamId: client.IamID,
    OldPwd: password,
    NewPwd: password,
    Kmnv: contractKeyOf(person),
    SessionId: SESSION,
    ConsensoContrattualeElettronico: true,
    NumeroPolizza: policies[0].record.NumeroPolizza,
    ChiaviPolizza: policies.map(({ record }) => encodeURIComponent(record.ChiavePolizza)).join(),
    codiceCliente: encrypt(CodiceCliente),
    Data: encrypt(JSON.stringify(question)),
  };
};

/** Uses a new database each time: a call may change the responses of later calls. */
const ask = (company: Company, path: string, origin: string) => {
  const world = createDatabase();
  const customers = world.people.filter((person) => person.company === company);
  const isAsked = (person: Person) =>
    signUpPaths.includes(path) ? !isRegistered(person) : demoCustomers.includes(person.email);
  const person = customers.find(isAsked)!;
  world.fileSessions.set(SESSION, { owner: person.client.CodiceCliente, files: new Map() });

  return callsOf(path, person).map((call) => {
    const { endpoint, segments } = findEndpoint(endpoints, call.apiPath);
    const params = { ...paramsOf(person), ...call.params };
    return { call, response: endpoint.handler({ segments, params, person, customers, origin }, world) };
  });
};

const record = (company: Company, path: string, origin: string): Responses => {
  try {
    return ask(company, path, origin).reduce<Responses>((responses, { call, response }) => {
      const { path: place, key } = getMockDataKey(call);
      return {
        ...responses,
        [place]: key === undefined ? response : { ...responses[place], [key]: response },
      };
    }, {});
  } catch (error) {
    // The app doesn't call endpoints that don't apply to its customer.
    if (error instanceof HttpError) return {};
    throw error;
  }
};

const mapQuery = { input: '', types: 'geocode', latlng: '45.46,9.19', place_id: places[0].id };

/** Records the backend's responses for the customer of a company's demo, in the format of the demo file. */
export const recordResponses = (company: Company, origin: string): Responses => {
  const recorded = Object.keys(endpoints).map((path) => record(company, path, origin));
  const responses: Responses = Object.assign({}, ...recorded);
  const encrypted = Object.values(responses).flatMap((response) => response?.Data ?? []);
  return {
    ...responses,
    [ApiPaths.decryptAES]: Object.fromEntries(encrypted.map((Data) => [Data, { Result: decrypt(Data) }])),
    ...Object.fromEntries(Object.entries(mapHandlers).map(([path, handle]) => [path, handle(mapQuery)])),
  };
};
