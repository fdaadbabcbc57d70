import { type InvolvedPersonData, Nominatives } from '@/claims/models/involvedPerson';
import { isRequired } from './isRequired';

export const Nominativi = { [Nominatives.physical]: 'PF', [Nominatives.legal]: 'PG' };

export const buildTestimoneScheme = (person: InvolvedPersonData) => ({
  tipoNominativo: Nominativi[person.nominative],
  cognome: person.surname,
  nome: person.name,
  codiceFiscale: person.fiscalCodeOrVar,
  indirizzo: person.address,
});

/** The claims service accepts only natural persons as witnesses. */
export const buildSezioneTestimoniScheme = (witness: InvolvedPersonData) => ({
  ...buildTestimoneScheme(witness),
  tipoNominativo: Nominativi[Nominatives.physical],
  cognome: witness.surname || isRequired('surname'),
  nome: witness.name || isRequired('name'),
});
