/**
 * Lists sample addresses with coordinates and splits an address into the parts of its text. Places
 * come from a compact table, either a city alone or a street in it. Ids are derived from the
 * position in that table.
 */
interface Place {
  id: string;
  street?: string;
  city: string;
  cap: string;
  province: string;
  lat: number;
  lng: number;
}

/**
 * Latitude comes before longitude. The street is last because it is optional.
 */
const samples: [city: string, cap: string, province: string, lat: number, lng: number, street?: string][] = [
  ['Milano', '20121', 'MI', 45.4642, 9.19],
  ['Milano', '20122', 'MI', 45.4625, 9.2019, 'Corso di Porta Vittoria'],
  ['Verona', '37121', 'VR', 45.4384, 10.9917],
  ['Verona', '37121', 'VR', 45.4397, 10.9953, 'Via Mazzini'],
  ['Bologna', '40121', 'BO', 44.4949, 11.3426],
  ['Bologna', '40121', 'BO', 44.5006, 11.3447, "Via dell'Indipendenza"],
  ['Trento', '38122', 'TN', 46.0667, 11.1211],
  ['Roma', '00185', 'RM', 41.8955, 12.4823],
  ['Roma', '00185', 'RM', 41.8921, 12.5007, 'Via Merulana'],
  ['Napoli', '80132', 'NA', 40.8359, 14.2488],
  ['Torino', '10121', 'TO', 45.0703, 7.6869],
];

export const places: Place[] = samples.map(([city, cap, province, lat, lng, street], index) => ({
  id: `place-${index + 1}`,
  city,
  cap,
  province,
  lat,
  lng,
  street,
}));

/**
 * The postal code is left out. Via Mazzini gives Via Mazzini, Verona, VR, Italia; a city without a
 * street starts with the city.
 */
export const partsOf = ({ street, city, province }: Place) => [
  ...(street ? [street] : []),
  city,
  province,
  'Italia',
];
