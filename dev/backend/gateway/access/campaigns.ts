import type { BehaviourRecord, CampaignRecord } from '@/access/models/campaigns';
import type { Person } from '../../people';
import { throwHttpError } from '../../httpError';
import type { Endpoints } from '../endpoint';

const initiatives: BehaviourRecord[] = [
  {
    titoloIniziativa: 'Buoni rinnovo',
    valoreIniziativa: 'true',
    chiaveIniziativa: 'RISTORNI',
    chiave1Iniziativa: 'FEDELTA|RINNOVO',
  },
];

const loyalty: CampaignRecord = {
  codiceCampagna: 'FEDELTA',
  titolo: 'Premi fedeltà',
  descrizioneCampagna: 'Punti a ogni rinnovo',
};

const vouchers: CampaignRecord = {
  codiceCampagna: 'RINNOVO',
  titolo: 'Buoni rinnovo',
  descrizioneCampagna: 'Un buono a ogni rinnovo',
};

const lists: Record<string, (person: Person) => unknown[]> = {
  iniziative: ({ client }) => (client.Segmenti?.includes('RISTORNI') ? initiatives : []),
  campagne: (person) => [...(person.loyalty ? [loyalty] : []), ...(person.refunds.length ? [vouchers] : [])],
};

export const campaignsEndpoints: Endpoints = {
  '/gateway/Anagrafe/1.0/soggettiWeb/v1.0': {
    method: 'get',
    needs: 'key',
    withoutDefaults: true,
    required: ['canale', 'codiceCompagnia', 'sistemaOperativo', 'codiceClienteLoggato'],
    handler: ({ segments: [code, list], customers }) => {
      const person = customers.find(({ client }) => client.CodiceCliente === code);
      const read = lists[list];
      return person && read ? { payload: read(person) } : throwHttpError(404, 'Soggetto non trovato.');
    },
  },

  'ws/AreaRiservataApp/1.0/GetRewardRistorni': {
    method: 'get',
    needs: 'token',
    required: ['CodiceCliente', 'CCU'],
    handler: ({ person }) => ({ Success: true, Ristorni: person.refunds }),
  },
};
