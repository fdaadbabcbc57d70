/*
 * Simulates the search for health facilities and their doctors. Generated facilities keep their
 * spot and doctors beside the record, so searches can filter on both and return the record alone.
 * Doctors are matched by the same function in every search, and facilities abroad are a separate
 * fixed list by country.
 */
import { isWithin } from './findAround';
import { createLocations, type SampleLocation } from './spots';

/**
 * The order matters, because facilities get a slice of this list: index 0 has all four doctors,
 * index 2 the last two and index 4 the last three.
 */
export const doctors = [
  { Branca: 'CARDIOLOGIA', Nome: 'PAOLA', Cognome: 'DE SANTIS' },
  { Branca: 'CARDIOLOGIA', Nome: 'GUIDO', Cognome: 'MARTINI' },
  { Branca: 'MEDICINA DELLO SPORT', Nome: 'ELIO', Cognome: 'BASSO' },
  { Branca: 'ORTOPEDIA', Nome: 'NICOLETTA', Cognome: 'CARLI' },
];

/** Only every second facility has a list of doctors. */
const doctorsOf = (index: number) => (index % 2 === 0 ? doctors.slice(index % 3) : []);

/**
 * The fifth facility of a town has empty coordinates in its record. Searches still find it, since
 * they use the spot.
 */
const toFacility = ({ town, index, lat, lng, street, number, phone }: SampleLocation) => {
  const isDentist = index % 3 === 1;
  return {
    Codice: `${town.province}${index + 1}`,
    RagioneSociale: `${isDentist ? 'Studio dentistico' : 'Poliambulatorio'} ${town.city} ${index + 1}`,
    Telefono: phone,
    Indirizzo: `${street} ${number}`,
    Citta: town.city,
    // Strings here, while other services return numbers.
    Latitudine: index === 4 ? '' : String(lat),
    Longitudine: index === 4 ? '' : String(lng),
    TipologiaStruttura: isDentist ? 'CENTRO ODONTOIATRICO' : 'POLIAMBULATORIO',
  };
};

const facilities = createLocations({ Torino: 3, Milano: 12, Verona: 8, Roma: 8 }).map((spot) => ({
  spot,
  record: toFacility(spot),
  doctors: doctorsOf(spot.index),
}));

type Question = Record<string, string | undefined>;

/**
 * Only the searched part is trimmed and put in upper case, so the texts must be in upper case
 * already: " cardio " finds "CARDIOLOGIA". A missing part matches everything.
 */
const has = (text: string, part = '') => text.includes(part.trim().toUpperCase());

export const findDoctors = ({ NomeMedico, CognomeMedico, Branca }: Question, among = doctors) =>
  among.filter(
    (doctor) =>
      has(doctor.Nome, NomeMedico) && has(doctor.Cognome, CognomeMedico) && has(doctor.Branca, Branca),
  );

/**
 * The area reaches 0.6 degrees from the middle in each direction. Without coordinates, nothing is
 * found.
 */
export const findFacilities = (question: Question) => {
  const { Latitudine, Longitudine, NomeMedico, CognomeMedico, Branca } = question;
  const middle = { lat: Number(Latitudine), lng: Number(Longitudine) };
  // Without this, facilities that have no doctors would disappear even from a search that doesn't
  // ask for one.
  const isAnyDoctorFine = !NomeMedico && !CognomeMedico && !Branca;
  return facilities
    .filter(({ spot }) => isWithin(middle, spot, 0.6))
    .filter((facility) => isAnyDoctorFine || findDoctors(question, facility.doctors).length > 0)
    .map(({ record }) => record);
};

export const nameFacility = (code?: string) =>
  facilities.find(({ record }) => record.Codice === code)?.record.RagioneSociale;

/**
 * The set lists each specialization once, in order of appearance: the facility with index 0 gives
 * three groups, the first with two names. An unknown code gives an empty list.
 */
export const doctorsBySpecialization = (code?: string) => {
  const all = facilities.find(({ record }) => record.Codice === code)?.doctors ?? [];
  return [...new Set(all.map(({ Branca }) => Branca))].map((Branca) => ({
    Branca,
    Nominativo: findDoctors({ Branca }, all).map(({ Nome, Cognome }) => `${Nome} ${Cognome}`),
  }));
};

/**
 * Five strings in a row: the compiler doesn't notice swapped arguments. Coordinates are text, as
 * in the Italian records.
 */
const french = (
  Codice: string,
  RagioneSociale: string,
  Citta: string,
  Latitudine: string,
  Longitudine: string,
) => ({
  Codice,
  RagioneSociale,
  Telefono: '+33155500100',
  Indirizzo: 'Rue de la République 12',
  Citta,
  Latitudine,
  Longitudine,
  TipologiaStruttura: 'CLINICA',
});

/** The last French one has no position, so it isn't on the map. Other countries have no facilities. */
export const facilitiesAbroad: Record<string, ReturnType<typeof french>[]> = {
  Francia: [
    french('FR1', 'Clinique du Parc', 'Lyon', '45.7640', '4.8357'),
    french('FR2', 'Clinique de la Mer', 'Nice', '43.7102', '7.2620'),
    french('FR3', 'Clinique des Alpes', 'Grenoble', '0', '0'),
  ],
  Spagna: [],
  Svizzera: [],
};
