/*
 * Builds the trees of downloadable forms and finds a form's titles again from its codes. Pension
 * products get two levels, categories with forms below them, while employee agencies get a flat
 * list. The lookup rebuilds the same trees for each product code that starts with the given text,
 * so codes must be generated the same way for both uses. It searches pension products only.
 */
import type { DocumentNodeRecord } from '@/pension/models/records';

/** Titles of each pension product's forms, by category. */
const ofPensions: Record<string, Record<string, string[]>> = {
  '06': {
    Anticipazione: ['Spese sanitarie', 'Acquisto della prima casa', 'Ulteriori esigenze'],
    'Modifica della posizione': ['Cambio di comparto', 'Variazione dei beneficiari'],
  },
  '04R': {
    'Versamenti e contributi': ['Sospensione dei versamenti', 'Contributi non dedotti'],
    'Linee di investimento': ['Cambio di linea'],
  },
  '04T': {
    Riscatto: ['Riscatto totale', 'Riscatto parziale'],
  },
};

/**
 * The keys become the forms' codes. Their leading zeros also keep them in the written order, as
 * keys like '2' would be moved to the front.
 */
const ofEmployees = {
  '01A': 'Questionario per versamenti da 15.000 euro',
  '01B': 'Questionario per versamenti fino a 15.000 euro',
  '02': 'Modulo di variazione del beneficiario',
  '03': 'Questionario per la polizza della casa',
  '04': 'Modulo H',
};

/**
 * Compared with the `contract` argument of findForms, which can thus be an agency's code as well
 * as a product's.
 */
const employeeAgencies = ['259', '905'];

const tree = (IORPNodoAlbero: DocumentNodeRecord[]) => ({ Children: { IORPNodoAlbero } });

/** Forms that can be downloaded for a contract. Undefined if the contract is unknown. */
export const findForms = (contract: string, origin: string) => {
  const form = (Tag: string, TagCode: string): DocumentNodeRecord => ({
    Tag,
    TagCode,
    DownloadUrl: `${origin}/sites/documenti?documento=${Tag}&polizza=da compilare`,
  });
  if (employeeAgencies.includes(contract))
    return tree(Object.entries(ofEmployees).map(([code, title]) => form(title, code)));

  // An unknown product gives an empty list here, which becomes undefined at the end.
  const typologies = Object.entries(ofPensions[contract] ?? {}).map(([Tag, titles], index) => {
    const TagCode = `${contract}-${index + 1}`;
    // Positions count from 1: for product 06, the second category is 06-2 and its first form is
    // 06-21. Reordering titles changes the codes that existing tickets refer to.
    const forms = titles.map((title, place) => form(title, `${TagCode}${place + 1}`));
    return { Tag, TagCode, ...tree(forms) };
  });
  return typologies.length > 0 ? tree(typologies) : undefined;
};

/**
 * Finds the titles of the form that a ticket was created with. `contract` is only the start of the contract's
 * code.
 */
export const findFormTitles = (contract: string, typologyCode: string, requestCode: string) =>
  Object.keys(ofPensions)
    .filter((code) => code.startsWith(contract))
    .flatMap((code) => findForms(code, '')?.Children.IORPNodoAlbero ?? [])
    .filter(({ TagCode }) => TagCode === typologyCode)
    .flatMap(({ Tag, Children }) =>
      (Children?.IORPNodoAlbero ?? [])
        .filter(({ TagCode }) => TagCode === requestCode)
        .map((request) => ({ typology: Tag, request: request.Tag })),
    )
    .at(0);
