/*
 * Turns the sample towns into as many numbered weather zones as a caller asks for, starting over
 * with shifted copies when the towns run out.
 */
import { places } from './addresses';

const towns = places.filter(({ street, province }) => !street && province);

/** Towns first, then their districts. */
export const weatherPlacesOf = (count = 0) =>
  Array.from({ length: count }, (_, index) => {
    const { city, province, lat, lng } = towns[index % towns.length];
    // With 5 towns, index 7 is the third town with quarter 1: its name gets a 2 and its latitude
    // grows by 0.01.
    const quarter = Math.floor(index / towns.length);
    return {
      IdZona: String(index + 1),
      NomeZona: `${city}${quarter ? ` ${quarter + 1}` : ''}, ${province}, Italia`,
      Latitude: lat + quarter / 100,
      Longitude: lng,
    };
  });
