/*
 * Holds two trees of codes, work conditions with their professions and macro sectors with their
 * activities, and flattens both into one list of job fields for client records. `jobsOf` turns
 * each branch into rows, `jobs` joins the rows, and `findJob` returns the first one that matches,
 * so the order of the list matters.
 */
import type { ClientRecord } from '@/access/models/clientRecord';
import type { MacroSector, WorkCondition } from '@/access/models/professions';

export const workConditions: Required<WorkCondition>[] = [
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
  { CodiceCondizione: '04', DescCondizione: 'Altra condizione', Professioni: [] },
];

/**
 * These share the fields of the work conditions once flattened: C45 becomes a profession whose
 * condition is C. Apart from '0', codes must stay unique across both trees, or a search without a
 * condition finds only the first.
 */
export const macroSectors: Required<MacroSector>[] = [
  {
    Codice: 'C',
    Descrizione: 'Commercio e riparazioni',
    Attivita: [
      { Codice: 'C45', Descrizione: 'Riparazione di autoveicoli' },
      { Codice: 'C47', Descrizione: 'Commercio al dettaglio' },
    ],
  },
  { Codice: 'F', Descrizione: 'Costruzioni', Attivita: [{ Codice: 'F41', Descrizione: 'Edilizia' }] },
  { Codice: 'Z', Descrizione: 'Altro settore', Attivita: [] },
];

type Job = Pick<
  ClientRecord,
  'CodCondizioneProfessionale' | 'DescCondizioneProfessionale' | 'IdProfessioneStandard' | 'Professione'
>;

/**
 * '0' stands for no profession. This row has no condition either, and it comes first in `jobs`, so
 * `findJob('0')` returns it, while `findJob('0', '02')` passes over it to the row of condition 02.
 */
const none: Job = { IdProfessioneStandard: '0', Professione: undefined };

/**
 * Returns one row for the condition alone, then one for each job. A branch without jobs, such as
 * 04 or Z, still gets its first row and can be found with '0'.
 */
const jobsOf = (code: string, name: string, jobs: [code: string, name: string][]): Job[] => {
  const condition = { CodCondizioneProfessionale: code, DescCondizioneProfessionale: name };
  return [
    { ...condition, ...none },
    ...jobs.map(([IdProfessioneStandard, Professione]) => ({
      ...condition,
      IdProfessioneStandard,
      Professione,
    })),
  ];
};

/**
 * Comes to 17 rows: the empty one, 10 from the work conditions and 6 from the sectors.
 */
const jobs = [
  none,
  ...workConditions.flatMap(({ CodiceCondizione, DescCondizione, Professioni }) =>
    jobsOf(
      CodiceCondizione,
      DescCondizione,
      Professioni.map(({ CodProfessione, DescProfessione }) => [CodProfessione, DescProfessione]),
    ),
  ),
  ...macroSectors.flatMap(({ Codice, Descrizione, Attivita }) =>
    jobsOf(
      Codice,
      Descrizione,
      Attivita.map((activity) => [activity.Codice, activity.Descrizione]),
    ),
  ),
];

/**
 * Returns the job's fields of a client record. Undefined if the code is unknown, or belongs to another
 * condition.
 */
export const findJob = (code?: string, condition?: string) =>
  jobs.find(
    (job) =>
      job.IdProfessioneStandard === code && (!condition || job.CodCondizioneProfessionale === condition),
  );
