/*
 * Creates the same set of branches for both companies, from generated locations in four towns.
 */
import type { Company } from '../../people';
import type { AgencySample } from '../access/agencies';
import { createLocations, type SampleLocation } from './spots';

/**
 * The position in the list of spots is added to these, so company "1" counts up from 400 and
 * company "3" from 500. More than a hundred spots would make the codes overlap.
 */
const codesOf: Record<Company, number> = { '1': 400, '3': 500 };

/**
 * One agent for each index before `OFFICE`; a town with more than four branches would need more
 * names.
 */
const agents = ['Irene Costa', 'Dario Fumagalli', 'Marta Pellegrini'];

const OFFICE = 3;

/** The fourth branch of a town is an office of the company, without an agent. */
const toBranch =
  (company: Company) =>
  ({ town, index, lat, lng, street, number, phone }: SampleLocation, count: number): AgencySample => {
    const isOffice = index === OFFICE;
    return {
      code: String(codesOf[company] + count),
      company,
      name: isOffice ? 'Direzione commerciale' : `${town.city} Assicurazioni S.r.l.`,
      agents: isOffice ? [] : [agents[index]],
      street: [street, number, town.cap, town.city, town.province],
      place: [lat, lng],
      phone,
      more: {
        NomeEnte: `${isOffice ? 'Ufficio' : 'Agenzia'} ${town.city} ${index + 1}`,
        Tipo: isOffice ? 'UFFICIO COMMERCIALE' : 'AGENZIA',
        Url: isOffice ? '' : `https://agenzie.example/${town.city.toLowerCase()}/${index + 1}`,
      },
    };
  };

const spots = createLocations({ Torino: 2, Milano: 4, Verona: 4, Roma: 4 });

/** Agencies without sample customers. */
export const branches = (['1', '3'] as const).flatMap((company) => spots.map(toBranch(company)));
