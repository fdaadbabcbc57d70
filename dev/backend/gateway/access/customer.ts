import { notificationTopics } from '@/home/notifications/models/notificationsConfig';
import { isHolderOf, type Person } from '../../people';
import { throwHttpError } from '../../httpError';
import type { Endpoints } from '../endpoint';

/** Key of a customer's contracts at an agency, by default their own. */
export const contractKeyOf = ({ client }: Person, agency = client.CodiceAgenzia) =>
  `K${agency}-${client.CodiceCliente}`;

export const customerEndpoints: Endpoints = {
  'ws/ClienteApp/1.0/GetCodiceClienteByCodiceUtenteLogin': {
    method: 'post',
    needs: 'token',
    required: ['Email'],
    handler: ({ person, params }) =>
      decodeURIComponent(params.Email).toLowerCase() === person.email
        ? [person.client.CodiceCliente]
        : throwHttpError(403, 'La mail non è quella del token.'),
  },

  'ws/ClienteApp/1.0/GetClienteByCodiceCliente': {
    method: 'get',
    needs: 'token',
    required: ['CodiceCliente'],
    handler: ({ person }) => person.client,
  },

  'ws/ClienteApp/1.0/GetClienteAnagraficaConChiaviAnagrafica': {
    method: 'get',
    needs: 'token',
    handler: ({ person, params }) => {
      if (!isHolderOf(params.CodiceFiscale ?? params.PartitaIva)(person))
        return throwHttpError(400, 'Codice fiscale o partita IVA errati.');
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

  'ws/AreaRiservataApp/1.0/UpdateUltimoAccesso': {
    method: 'post',
    needs: 'token',
    required: ['CodiceCliente'],
    handler: () => ({ Success: true }),
  },

  'ws/PushNotificationApp/1.0/RegisterDevice': {
    method: 'post',
    needs: 'key',
    required: ['CodiceCliente', 'AppId', 'DeviceId', 'PushNotifHandler', 'DeviceType'],
    handler: ({ params: { CodiceCliente, DeviceId }, customers }) => {
      const person = customers.find(({ client }) => client.CodiceCliente === CodiceCliente);
      if (!person) return throwHttpError(404, 'Cliente non trovato.');
      if (!person.devices.some(({ IdDispositivo }) => IdDispositivo === DeviceId))
        person.devices.push({
          IdDispositivo: DeviceId,
          DispositivoAbilitatoNotifiche: true,
          ConfigurazioneArgomentoNotifica: notificationTopics.map((Codice) => ({ Codice, Abilitato: true })),
        });
      return { OperationResult: true };
    },
  },
};
