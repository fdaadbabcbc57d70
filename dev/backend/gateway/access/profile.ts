import { Flags } from '@/access/models/privacyFlags';
import { findJob } from '../../samples/access/professions';
import { failure, type Endpoints } from '../endpoint';
import { contractKeyOf } from './customer';

/** Customers can change these fields themselves; the others change through the agency only. */
const ownFields = [
  'CodCondizioneProfessionale',
  'IdProfessioneStandard',
  'AgentePersonale',
  'TelefonoAgentePersonale',
  ...Object.keys(Flags),
];

export const profileEndpoints: Endpoints = {
  'ws/ClienteApp/1.0/UpdateClienteByCodCliente': {
    method: 'post',
    needs: 'token',
    required: ['CodiceCliente'],
    handler: ({ person, params }) => {
      const job = findJob(params.IdProfessioneStandard, params.CodCondizioneProfessionale);
      if (params.IdProfessioneStandard && !job) return failure('La professione non è in elenco.');
      if (params.FlagPrivacyDatiPersonali === '0') return failure('Il consenso è obbligatorio.');
      const changes = Object.entries(params).filter(([name]) => ownFields.includes(name));
      Object.assign(person.client, Object.fromEntries(changes), job);
      return { Success: true };
    },
  },

  'ws/AreaRiservataApp/1.0/ChangePwdCIAM': {
    method: 'post',
    needs: 'token',
    required: ['IamId', 'NewPwd'],
    handler: ({ person, params }) => {
      if (params.IamId !== person.client.IamID || params.OldPwd !== person.password)
        return failure('La password attuale non è corretta.');
      person.password = params.NewPwd;
      return { Success: true };
    },
  },

  'ws/AreaRiservataApp/1.0/SalvaConsensoContrattualeElettronico': {
    method: 'post',
    needs: 'token',
    required: ['Kmnv', 'ConsensoContrattualeElettronico'],
    handler: ({ person, params }) => {
      if (params.Kmnv !== contractKeyOf(person)) return failure('I dati non corrispondono.');
      person.client.ConsensoContrattualeElettronico = params.ConsensoContrattualeElettronico;
      return { Success: true };
    },
  },

  'ws/NotificheApp/1.0/SendEmailByTemplate': {
    method: 'post',
    needs: 'token',
    required: ['To', 'CodiceTemplate', 'ParametriMail'],
    handler: ({ params }, { messages }) => {
      messages.push({
        to: params.To,
        text: `${params.CodiceTemplate} ${JSON.stringify(params.ParametriMail)}`,
      });
      return { Success: true };
    },
  },
};
