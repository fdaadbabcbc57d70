import { refuse } from '../refusal';
import { holdsPolicy, isHolderOf } from '../people';
import { encryptAnswer, readQuestion } from './encrypted';
import { defaultParams, type Endpoints } from './endpoint';

const serviceParams = ['CodiceCliente', ...defaultParams];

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
    answer: ({ person: { client, company } }) => ({
      CCU: `CCU${client.CodiceCliente}`,
      DatiKmnv: [
        { CodiceCompagnia: company, IdAgenzia: client.CodiceAgenzia, Kmnv: `K${client.CodiceCliente}` },
      ],
    }),
  },

  'ws/ClienteApp/1.0/UpdateClienteByCodCliente': {
    method: 'post',
    needs: 'token',
    required: ['CodiceCliente'],
    answer: ({ person, params }) => {
      const changes = Object.entries(params).filter(([name]) => !serviceParams.includes(name));
      Object.assign(person.client, Object.fromEntries(changes));
      return { Success: true };
    },
  },

  'ws/ClienteApp/1.0/GetAnagraficaClienteCrypt': {
    method: 'get',
    needs: 'key',
    required: ['Data'],
    answer: (call, { people }) => {
      const { CodiceFiscale, StringaUnicaRegistrazione } = readQuestion<Record<string, string>>(call);
      const owner = people.find(
        (person) => isHolderOf(CodiceFiscale)(person) && holdsPolicy(StringaUnicaRegistrazione)(person),
      );
      return owner ? encryptAnswer(owner.client) : {};
    },
  },

  'ws/ClienteApp/1.0/GetCodiceClienteByCodiceUtenteLoginCrypt': {
    method: 'get',
    needs: 'key',
    required: ['Data'],
    answer: (call, { people }) => {
      const { Email, SoloSeRegistrato } = readQuestion<{ Email: string; SoloSeRegistrato: boolean }>(call);
      const users = people.filter(
        ({ email, isRegistered }) => email === Email.toLowerCase() && (isRegistered || !SoloSeRegistrato),
      );
      return encryptAnswer(users.map(({ client }) => client.CodiceCliente));
    },
  },
};
