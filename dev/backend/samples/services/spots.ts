import { places } from './addresses';

type Town = (typeof places)[number];

const streets = ['Via Garibaldi', 'Corso Cavour', 'Via Mazzini', 'Viale della Repubblica', 'Via Dante'];

/** Places locations in a spiral around the town's centre, far enough apart to be tapped one by one. */
const scatterAround = (town: Town, count: number) => {
  const step = Math.min(0.05, 0.5 / Math.sqrt(count));
  return Array.from({ length: count }, (_, index) => {
    const [away, angle] = [step * Math.sqrt(index + 0.5), index * 2.4];
    return {
      town,
      index,
      lat: Number((town.lat + away * Math.sin(angle)).toFixed(5)),
      lng: Number((town.lng + away * Math.cos(angle)).toFixed(5)),
      street: streets[index % streets.length],
      number: String(index + 1),
      phone: `0${town.cap.slice(0, 2)}555${1000 + index}`,
    };
  });
};

export type SampleLocation = ReturnType<typeof scatterAround>[number];

/** Creates this number of locations in each town. */
export const createLocations = (counts: Record<string, number>) =>
  Object.entries(counts).flatMap(([name, count]) => {
    const town = places.find(({ city, street }) => city === name && !street);
    return town ? scatterAround(town, count) : [];
  });

/** All formats in which the backend returns an unknown position. */
const unknownPositions = [
  {},
  { DatiGeolocalizzazione: {} },
  { DatiGeolocalizzazione: { Latitudine: 0, Longitudine: 0 } },
  { DatiGeolocalizzazione: { Latitudine: '', Longitudine: '' } },
];

const FIRST_UNKNOWN = 4;

/** The address in the backend's format. */
export const toAddressRecord = ({ town, index, lat, lng, street, number }: SampleLocation) => ({
  DatiIndirizzo: {
    Via: street,
    NumeroCivico: number,
    Cap: town.cap,
    Comune: town.city,
    Provincia: town.province,
  },
  ...(unknownPositions[index - FIRST_UNKNOWN] ?? {
    DatiGeolocalizzazione: { Latitudine: lat, Longitudine: lng },
  }),
});
