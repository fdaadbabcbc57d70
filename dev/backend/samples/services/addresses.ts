/**
 * Provides places for address searches, with and without a street, and the parts of their written
 * address. Compact Italian rows and one French place become records whose ids follow their
 * position, from "place-1" to "place-13", so a row inserted in the middle changes the ids after
 * it. Empty parts are left out of an address: Pinerolo, without street or province, gives only
 * "Pinerolo" and "Italia".
 */
interface Place {
  id: string;
  street?: string;
  city: string;
  cap: string;
  /** Empty if the maps service doesn't return it. */
  province: string;
  nation: string;
  lat: number;
  lng: number;
}

const italian: [city: string, cap: string, province: string, lat: number, lng: number, street?: string][] = [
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
  ['Pinerolo', '10064', '', 44.8868, 7.3309],
];

export const places: Place[] = [
  ...italian.map(([city, cap, province, lat, lng, street]) => ({
    city,
    cap,
    province,
    lat,
    lng,
    street,
    nation: 'Italia',
  })),
  {
    city: 'Nizza',
    cap: '06000',
    province: '',
    lat: 43.7009,
    lng: 7.2684,
    street: 'Rue de France',
    nation: 'Francia',
  },
].map((place, index) => ({ ...place, id: `place-${index + 1}` }));

export const partsOf = ({ street = '', city, province, nation }: Place) =>
  [street, city, province, nation].filter(Boolean);
