/*
 * Provides the lists of professions and business activities, and finds the job that belongs to a
 * chosen code. Both lists are flattened into one table with the field names of the client record,
 * so a single search covers employees, the self-employed, people without work and business
 * sectors.
 */
import type { MacroSector, WorkCondition } from '@/access/models/professions';

export const workConditions: WorkCondition[] = [
  {
    CodiceCondizione: '01',
    DescCondizione: 'Lavoratore dipendente',
    Professioni: [
      { CodProfessione: '0102', DescProfessione: 'Impiegato' },
      { CodProfessione: '0103', DescProfessione: 'Insegnante' },
    ],
  },
  {
    CodiceCondizione: '02',
    DescCondizione: 'Lavoratore autonomo',
    Professioni: [
      { CodProfessione: '0201', DescProfessione: 'Artigiano' },
      { CodProfessione: '0202', DescProfessione: 'Commerciante' },
    ],
  },
  {
    CodiceCondizione: '03',
    DescCondizione: 'Non occupato',
    Professioni: [
      { CodProfessione: '0301', DescProfessione: 'Studente' },
      { CodProfessione: '0302', DescProfessione: 'Pensionato' },
    ],
  },
];

/**
 * Sectors use letters and their activities extend them, as "C" and "C47" do. This keeps them apart
 * from the numeric codes of professions; the search would return only the first of two equal
 * codes.
 */
export const macroSectors: MacroSector[] = [
  {
    Codice: 'C',
    Descrizione: 'Commercio e riparazioni',
    Attivita: [
      { Codice: 'C45', Descrizione: 'Riparazione di autoveicoli' },
      { Codice: 'C47', Descrizione: 'Commercio al dettaglio' },
    ],
  },
  { Codice: 'F', Descrizione: 'Costruzioni', Attivita: [{ Codice: 'F41', Descrizione: 'Edilizia' }] },
];

/**
 * The outer group becomes the condition and the inner entry the profession: "0102" gives condition
 * "01" with "Impiegato", and "C45" gives condition "C" with "Riparazione di autoveicoli".
 */
const jobs = [
  ...workConditions.flatMap(({ CodiceCondizione, DescCondizione, Professioni }) =>
    Professioni.map(({ CodProfessione, DescProfessione }) => ({
      CodCondizioneProfessionale: CodiceCondizione,
      DescCondizioneProfessionale: DescCondizione,
      IdProfessioneStandard: CodProfessione,
      Professione: DescProfessione,
    })),
  ),
  ...macroSectors.flatMap(({ Codice, Descrizione, Attivita }) =>
    Attivita.map((activity) => ({
      CodCondizioneProfessionale: Codice,
      DescCondizioneProfessionale: Descrizione,
      IdProfessioneStandard: activity.Codice,
      Professione: activity.Descrizione,
    })),
  ),
];

/** What the client record says of a job; nothing for a code that isn't in the lists. */
export const findJob = (code?: string) => jobs.find((job) => job.IdProfessioneStandard === code);
