import type { PickerItem } from '@/ui/pickers/pickerValue';

export interface WorkCondition {
  CodiceCondizione: string;
  DescCondizione: string;
  Professioni?: { CodProfessione: string; DescProfessione: string }[];
}

export interface MacroSector {
  Codice: string;
  Descrizione: string;
  Attivita?: { Codice: string; Descrizione: string }[];
}

/** Options of the two pickers in the profession form: the conditions, and the jobs of each condition. */
export class ProfessionsModel {
  readonly condition: PickerItem[];
  readonly jobs: { type: string; data: PickerItem[] }[];

  constructor(conditions: WorkCondition[]) {
    this.condition = conditions.map(({ DescCondizione, CodiceCondizione }) => ({
      label: DescCondizione,
      value: CodiceCondizione,
    }));
    this.jobs = conditions.map(({ CodiceCondizione, Professioni }) => ({
      type: CodiceCondizione,
      data: (Professioni ?? []).map(({ DescProfessione, CodProfessione }) => ({
        label: DescProfessione,
        value: CodProfessione,
      })),
    }));
  }
}

/** Companies pick their macro sector and their sector in the same two pickers. */
export class BusinessProfessionsModel extends ProfessionsModel {
  constructor(sectors: MacroSector[]) {
    super(
      sectors.map(({ Codice, Descrizione, Attivita }) => ({
        CodiceCondizione: Codice,
        DescCondizione: Descrizione,
        Professioni: Attivita?.map((activity) => ({
          CodProfessione: activity.Codice,
          DescProfessione: activity.Descrizione,
        })),
      })),
    );
  }
}
