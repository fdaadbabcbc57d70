import { type InvolvedPersonData, Nominatives } from '@/claims/models/involvedPerson';
import { isRequired } from './isRequired';

export const Nominativi = { [Nominatives.physical]: 'PF', [Nominatives.legal]: 'PG' };

/** The claims service gets only letters and blanks in names. */
const cleanName = (name: string) => name.replace(/['‘’-]/g, ' ').trim();

export const buildTestimoneScheme = (person: InvolvedPersonData) => ({
  tipoNominativo: Nominativi[person.nominative],
  cognome: cleanName(person.surname),
  nome: cleanName(person.name),
  codiceFiscale: person.fiscalCodeOrVar,
  indirizzo: person.address,
});

/** The claims service accepts only natural persons as witnesses. */
export const buildSezioneTestimoniScheme = (witness: InvolvedPersonData) => {
  const scheme = buildTestimoneScheme(witness);
  return {
    ...scheme,
    tipoNominativo: Nominativi[Nominatives.physical],
    cognome: scheme.cognome || isRequired('surname'),
    nome: scheme.nome || isRequired('name'),
  };
};
