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

/** The two pick lists of the profession editor: the condition, then the jobs of the chosen one. */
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

/** A company picks its macro sector and its activity in the same two lists. */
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
