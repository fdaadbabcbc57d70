import { Flags } from '@/requests/privacy/flags';
import { holdsPolicy, isHolderOf, isRegistered, type Person } from '../people';
import { refuse } from '../refusal';
import { findJob } from '../samples/professions';
import { encryptAnswer, readQuestion } from './encrypted';
import { failure, type Endpoints } from './endpoint';

/** The rest of a client record changes through the agency only. */
const ownFields = [
  'CodCondizioneProfessionale',
  'IdProfessioneStandard',
  'AgentePersonale',
  'TelefonoAgentePersonale',
  ...Object.keys(Flags),
];

/** What a customer's contracts at an agency are filed under; at his own unless told. */
export const contractKeyOf = ({ client }: Person, agency = client.CodiceAgenzia) =>
  `K${agency}-${client.CodiceCliente}`;

export const cliente: Endpoints = {
  'ws/ClienteApp/1.0/GetCodiceClienteByCodiceUtenteLogin': {
    method: 'post',
    needs: 'token',
    required: ['Email'],
    answer: ({ person, params }) =>
      decodeURIComponent(params.Email).toLowerCase() === person.email
        ? [person.client.CodiceCliente]
        : refuse(403, 'La mail non è quella del token.'),
  },

  'ws/ClienteApp/1.0/GetClienteByCodiceCliente': {
    method: 'get',
    needs: 'token',
    required: ['CodiceCliente'],
    answer: ({ person }) => person.client,
  },

  'ws/ClienteApp/1.0/GetClienteAnagraficaConChiaviAnagrafica': {
    method: 'get',
    needs: 'token',
    answer: ({ person, params }) => {
      if (!isHolderOf(params.CodiceFiscale ?? params.PartitaIva)(person))
        return refuse(400, 'Codice fiscale o partita IVA errati.');
      const { CodiceAgenzia, CodiceCliente } = person.client;
      const agencies = [CodiceAgenzia, ...person.policies.map(({ detail }) => detail.CodiceAgenziaPolizza)];
      return {
        CCU: `CCU${CodiceCliente}`,
        DatiKmnv: [...new Set(agencies)].map((IdAgenzia) => ({
          CodiceCompagnia: person.company,
          IdAgenzia,
          Kmnv: contractKeyOf(person, IdAgenzia),
        })),
      };
    },
  },

  'ws/ClienteApp/1.0/UpdateClienteByCodCliente': {
    method: 'post',
    needs: 'token',
    required: ['CodiceCliente'],
    answer: ({ person, params }) => {
      const job = findJob(params.IdProfessioneStandard, params.CodCondizioneProfessionale);
      if (params.IdProfessioneStandard && !job) return failure('La professione non è in elenco.');
      if (params.FlagPrivacyDatiPersonali === '0') return failure('Il consenso è obbligatorio.');
      const changes = Object.entries(params).filter(([name]) => ownFields.includes(name));
      Object.assign(person.client, Object.fromEntries(changes), job);
      return { Success: true };
    },
  },

  'ws/ClienteApp/1.0/GetAnagraficaClienteCrypt': {
    method: 'get',
    needs: 'key',
    required: ['Data'],
    answer: (call) => {
      const { CodiceFiscale, StringaUnicaRegistrazione } = readQuestion(call);
      const owner = call.customers
        .filter(isHolderOf(CodiceFiscale))
        .find(holdsPolicy(StringaUnicaRegistrazione));
      return owner ? encryptAnswer(owner.client) : {};
    },
  },

  'ws/ClienteApp/1.0/GetCodiceClienteByCodiceUtenteLoginCrypt': {
    method: 'get',
    needs: 'key',
    required: ['Data'],
    answer: (call) => {
      const { Email = '', SoloSeRegistrato } = readQuestion(call);
      const users = call.customers.filter(
        (person) => person.email === Email.toLowerCase() && (isRegistered(person) || !SoloSeRegistrato),
      );
      return encryptAnswer(users.map(({ client }) => client.CodiceCliente));
    },
  },
};
