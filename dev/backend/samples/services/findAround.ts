/**
 * Selects records in a box around a point and sorts them by distance. The box is measured in
 * degrees from its middle, with the borders included, while `Distanza` is in kilometres. A missing
 * parameter becomes NaN, which fails every comparison, so nothing is found.
 */
interface Point {
  lat: number;
  lng: number;
}

/**
 * Treats the earth as flat, which suits short distances; the cosine shrinks degrees of longitude
 * away from the equator.
 */
const kilometresBetween = (from: Point, to: Point) =>
  111.2 * Math.hypot(from.lat - to.lat, (from.lng - to.lng) * Math.cos((to.lat * Math.PI) / 180));

export const isWithin = (from: Point, to: Point, high: number, wide = high) =>
  Math.abs(from.lat - to.lat) <= high && Math.abs(from.lng - to.lng) <= wide;

export const boxParams = ['Latitude', 'Longitude', 'DeltaLatitude', 'DeltaLongitude'];

/** Returns the records within the requested area, nearest first. */
export const findAround = <Found extends object>(
  all: readonly { spot: Point; record: Found }[],
  params: Record<string, unknown>,
) => {
  const [lat, lng, high, wide] = boxParams.map((name) => Number(params[name]));
  const middle = { lat, lng };
  return all
    .filter(({ spot }) => isWithin(middle, spot, high, wide))
    .map(({ spot, record }) => ({ ...record, Distanza: Number(kilometresBetween(middle, spot).toFixed(2)) }))
    .sort((one, other) => one.Distanza - other.Distanza);
};
