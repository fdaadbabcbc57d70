import type { BehaviourRecord, CampaignRecord } from '@/access/models/campaigns';
import type { Person } from '../people';
import { refuse } from '../refusal';
import type { Endpoints } from './endpoint';

const initiativesOf = ({ client }: Person): BehaviourRecord[] =>
  client.Segmenti?.includes('RISTORNI')
    ? [
        {
          titoloIniziativa: 'Buoni rinnovo',
          valoreIniziativa: 'true',
          chiaveIniziativa: 'RISTORNI',
          chiave1Iniziativa: 'FEDELTA|RINNOVO',
        },
      ]
    : [];

const campaignsOf = ({ campaigns }: Person): CampaignRecord[] =>
  campaigns.map((code) => ({ codiceCampagna: code, titolo: code, descrizioneCampagna: '' }));

const lists: Record<string, (person: Person) => unknown[]> = {
  iniziative: initiativesOf,
  campagne: campaignsOf,
};

export const anagrafe: Endpoints = {
  '/gateway/Anagrafe/1.0/soggettiWeb/v1.0': {
    method: 'get',
    needs: 'key',
    withoutDefaults: true,
    required: ['canale', 'codiceCompagnia', 'sistemaOperativo', 'codiceClienteLoggato'],
    answer: ({ segments: [code, list] }, { people }) => {
      const person = people.find(({ client }) => client.CodiceCliente === code);
      const read = lists[list];
      return person && read ? { payload: read(person) } : refuse(404, 'Soggetto non trovato.');
    },
  },
};
