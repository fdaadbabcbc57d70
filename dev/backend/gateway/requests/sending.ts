import { randomUUID } from 'node:crypto';
import { findAgency } from '../../samples/access/agencies';
import { failure, type Endpoints } from '../endpoint';
import { takeFiles } from './uploads';

/** Codes under which `HomeInsurance` reports the pending requests of each type. */
const actions: Partial<Record<string, string>> = {
  ALTRE_RICHIESTE: '49',
  LIQUIDAZIONE_DEL_SINISTRO: '50',
  MODIFICA_DATI_PERSONALI: '51',
  RICHIESTA_RIATTIVAZIONE_SOSPENSIONE_GARANZIA: '52',
  RICHIESTA_RISCATTO: '53',
  VERSAMENTO_AGGIUNTIVO: '55',
};

/** Written requests of customers to their agency. */
export const sendingEndpoints: Endpoints = {
  'ws/AreaRiservataApp/1.0/InvioModuloRichiesta': {
    method: 'post',
    needs: 'token',
    required: ['CodiceCliente', 'TipoRichiesta', 'CodiceAgenzia'],
    handler: (call, world) => {
      const { TipoRichiesta, Messaggio = '', CodiceAgenzia, NumeroPolizza } = call.params;
      const agency = findAgency(CodiceAgenzia);
      if (!agency) return failure('Agenzia non trovata.');

      const text = [`${TipoRichiesta}: ${Messaggio}`, ...takeFiles(call, world)].join('\n');
      world.messages.push({ to: agency.Email ?? '', text });

      const Azione = actions[TipoRichiesta];
      if (Azione) call.person.leads.push({ CodiceAgenzia, NumeroPolizza, Azione, Guid: randomUUID() });
      // This request type is also used for claims, which get a number.
      const isClaim = TipoRichiesta === 'ALTRE_RICHIESTE';
      return { Success: true, ...(isClaim && { accidentNumber: `T${call.person.leads.length}` }) };
    },
  },

  'ws/AreaRiservataApp/1.0/HomeInsurance': {
    method: 'get',
    needs: 'token',
    required: ['CodiceCliente'],
    handler: ({ person }) => ({ Success: true, LeadList: person.leads }),
  },
};
