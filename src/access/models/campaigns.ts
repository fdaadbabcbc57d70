export interface BehaviourRecord {
  titoloIniziativa?: string;
  valoreIniziativa?: unknown;
  chiaveIniziativa?: string;
  chiave1Iniziativa?: string;
}

/** Initiative that the customer takes part in; `values` are the codes of its campaigns. */
export class BehaviourModel {
  readonly title?: string;
  readonly isValid: boolean;
  readonly code: string;
  readonly values: string[];

  constructor(record: BehaviourRecord) {
    this.title = record.titoloIniziativa;
    this.isValid = record.valoreIniziativa === 'true';
    this.code = record.chiaveIniziativa ?? '';
    this.values = record.chiave1Iniziativa ? record.chiave1Iniziativa.split('|') : [];
  }
}

export interface CampaignRecord {
  codiceCampagna?: string;
  titolo?: string;
  descrizioneCampagna?: string;
}

export class CampaignModel {
  readonly code?: string;
  readonly title?: string;
  readonly description?: string;

  constructor(record: CampaignRecord) {
    this.code = record.codiceCampagna;
    this.title = record.titolo;
    this.description = record.descrizioneCampagna;
  }
}
