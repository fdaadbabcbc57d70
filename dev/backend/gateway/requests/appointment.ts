import { findAgency } from '../../samples/access/agencies';
import { freeSlotsOf } from '../../samples/requests/freeSlots';

import type { Call, Endpoint, Endpoints } from '../endpoint';

const isFree = ({ DataAppuntamento, OraAppuntamento }: Call['params']) =>
  freeSlotsOf(DataAppuntamento).some((slot) => slot.startsWith(`${OraAppuntamento}-`));

const makeAppointment = (kind: string, isPossible: (params: Call['params']) => boolean): Endpoint => ({
  method: 'post',
  needs: 'key',
  required: ['CodiceAgenzia', 'ArgomentoInteresse', 'DataAppuntamento'],
  handler: ({ params }, { messages }) => {
    const agency = findAgency(params.CodiceAgenzia);
    if (!agency || !isPossible(params)) return { OperationResult: false };
    const { Nome, Cognome, Telefono, ArgomentoInteresse, DataAppuntamento, OraAppuntamento } = params;
    const who = [Nome, Cognome, Telefono].filter(Boolean).join(' ');
    messages.push({
      to: agency.Email ?? '',
      text: `${kind}: ${ArgomentoInteresse}, ${DataAppuntamento} ${OraAppuntamento}, ${who}`,
    });
    return { OperationResult: true };
  },
});

/** Appointments between customers and agencies. */
export const appointmentEndpoints: Endpoints = {
  'ws/ReteVenditaApp/1.0/GetDisponibilitaAgenzia': {
    method: 'get',
    needs: 'key',
    required: ['CodiceAgenzia', 'Data'],
    handler: ({ params }) => ({ Elenco: freeSlotsOf(params.Data) }),
  },

  'ws/NotificheApp/1.0/PrendiAppuntamento': makeAppointment('Appuntamento in agenzia', isFree),

  // The time may be only the part of the day in which the agency is to call.
  'ws/NotificheApp/1.0/PrendiAppuntamentoTelefonico': makeAppointment(
    'Appuntamento telefonico',
    (params) => params.OraAppuntamento === '' || isFree(params),
  ),

  'gateway/CallMeBack/1.0/intrarest/integrazioneTelefonate/creaTelefonata': {
    method: 'post',
    needs: 'key',
    withoutDefaults: true,
    required: ['macrobisogno', 'areaOperativa', 'tipo', 'disponibilita', 'committente', 'esigenza', 'fascio'],
    handler: ({ params }, { messages }) => {
      if (!params.numeroTelefono) return { esito: 'KO' };
      messages.push({ to: 'servizio clienti', text: JSON.stringify(params) });
      return { esito: 'OK' };
    },
  },
};
