/*
 * Holds the guarantees that product samples attach to their insured goods, grouped by branch.
 * Motor cover wraps each guarantee in a branch of its own, while the other covers give branches
 * their own codes and descriptions. Amounts appear in several fields and in both numeric and text
 * form, so the samples exercise different ways of reading them.
 */
import type { BranchRecord, GuaranteeRecord } from '@/policies/model/guarantees/insuranceGuarantee';

/** Each branch has a single motor guarantee, and all these branches have the code "0". */
const motorBranch = (guarantee: GuaranteeRecord): BranchRecord => ({
  CodiceRamo: '0',
  Garanzie: [guarantee],
});

/**
 * One limit is a number and the other is text that is already formatted. Both motor covers hold
 * this same object, so a change in place would show up in each.
 */
const liability = motorBranch({
  Codice: 'RCA',
  Descrizione: 'RESPONSABILITA CIVILE AUTO',
  Massimali: [
    { Descrizione: 'PER SINISTRO', ValoreNumerico: 7750000 },
    { Descrizione: 'DANNI A COSE', ValoreStringa: '1.300.000 €' },
  ],
});

export const mopedCover = [liability];

/**
 * `ValAss` is a number for fire and theft but a string for accidental damage, whose list
 * `Franchige` is empty.
 */
export const carCover = [
  liability,
  motorBranch({ Codice: 'IF', Descrizione: 'INCENDIO E FURTO', ValAss: 9800, Scoperti: 10 }),
  motorBranch({
    Codice: 'CRI',
    Descrizione: 'CRISTALLI',
    Massimali: [{ Descrizione: 'PER EVENTO', ValoreNumerico: 700 }],
  }),
  motorBranch({ Codice: 'KAS', Descrizione: 'GUASTI ACCIDENTALI', ValAss: '9800', Franchige: [] }),
];

export const homeCover: BranchRecord[] = [
  {
    CodiceRamo: '08',
    DescRamo: 'INCENDIO E ALTRI DANNI AI BENI',
    Garanzie: [
      { Descrizione: 'FABBRICATO', SommaAssicurata: 240000 },
      { Descrizione: 'CONTENUTO', SommaAssicurata: 35000 },
    ],
  },
  {
    CodiceRamo: '09',
    DescRamo: 'FURTO',
    Garanzie: [
      { Descrizione: 'FURTO IN CASA', Franchige: [{ Descrizione: 'PER SINISTRO', ValoreNumerico: 250 }] },
    ],
  },
];

export const healthCover: BranchRecord[] = [
  {
    CodiceRamo: '02',
    DescRamo: 'MALATTIE',
    Garanzie: [
      { Descrizione: 'RICOVERO', Massimali: [{ Descrizione: 'PER ANNO', ValoreNumerico: 150000 }] },
      { Descrizione: 'VISITE SPECIALISTICHE', ValTesto: 'Nella rete convenzionata' },
    ],
  },
  { CodiceRamo: '01', DescRamo: 'INFORTUNI', Garanzie: [{ Descrizione: 'INVALIDITA', Capitali: 100000 }] },
];

/**
 * The guarantee has only a text and no description.
 */
export const travelCover: BranchRecord[] = [
  { CodiceRamo: '18', DescRamo: 'ASSISTENZA', Garanzie: [{ ValTesto: 'In tutto il mondo' }] },
];

export const liabilityCover: BranchRecord[] = [
  {
    CodiceRamo: '13',
    DescRamo: 'RESPONSABILITA CIVILE GENERALE',
    Garanzie: [{ Descrizione: 'DANNI A TERZI', SommaAssicurata: 1000000 }],
  },
];
