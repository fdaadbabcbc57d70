import { readEach } from '@/core/backend/readEach';
import type { Agent } from './filters';

export interface AgentRecord {
  /** Missing for an agency without agents. */
  DatiAgenteBase?: { NomeCognomeAgente?: string };
  DatiAgenziaBase: { CodiceAgenzia: string };
}

export const readAgents = (records: AgentRecord[]) =>
  readEach(records, ({ DatiAgenteBase, DatiAgenziaBase: { CodiceAgenzia } }): Agent[] =>
    DatiAgenteBase ? [{ name: DatiAgenteBase.NomeCognomeAgente ?? '', agencyCode: CodiceAgenzia }] : [],
  ).flat();
