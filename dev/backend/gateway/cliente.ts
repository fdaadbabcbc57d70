import { refuse } from '../refusal';
import type { Endpoints } from './endpoint';

const SERVICE_FIELDS = [
  'CodiceCliente',
  'Compagnia',
  'Device',
  'CodiceApplicazione',
  'Versione',
  'SistemaOperativo',
];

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
    answer: ({ person: { client } }) => ({
      CCU: `CCU${client.CodiceCliente}`,
      DatiKmnv: [{ CodiceCompagnia: '1', IdAgenzia: client.CodiceAgenzia, Kmnv: `K${client.CodiceCliente}` }],
    }),
  },

  'ws/ClienteApp/1.0/UpdateClienteByCodCliente': {
    method: 'post',
    needs: 'token',
    required: ['CodiceCliente'],
    answer: ({ person, params }) => {
      const changes = Object.entries(params).filter(([name]) => !SERVICE_FIELDS.includes(name));
      Object.assign(person.client, Object.fromEntries(changes));
      return { Success: true };
    },
  },
};
