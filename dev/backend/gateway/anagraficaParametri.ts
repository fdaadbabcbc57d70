import type { MacroSector, WorkCondition } from '@/access/models/professions';
import type { Endpoints } from './endpoint';

const workConditions: WorkCondition[] = [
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

const macroSectors: MacroSector[] = [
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

export const anagraficaParametri: Endpoints = {
  'ws/AnagraficaParametriApp/1.0/GetCondizioniProfessionali': {
    method: 'get',
    needs: 'token',
    answer: () => workConditions,
  },
  'ws/AnagraficaParametriApp/1.0/GetMacroAttivita': {
    method: 'get',
    needs: 'token',
    answer: () => macroSectors,
  },
};
