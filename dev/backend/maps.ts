import type { RequestHandler } from 'express';
import type { ApiPath } from '@/core/backend/apiPaths';
import { MAPS_KEY } from './localSettings';
import { partsOf, places } from './samples/services/addresses';

type Query = Record<string, any>;

const distanceTo = (latlng: string) => {
  const [lat, lng] = latlng.split(',').map(Number);
  return (place: (typeof places)[number]) => Math.hypot(place.lat - lat, place.lng - lng);
};

const findPredictions = ({ input = '', types, components = '' }: Query) => {
  const isItalyOnly = /^country:it$/i.test(components);
  const predictions = places
    .filter(({ nation }) => nation === 'Italia' || !isItalyOnly)
    .filter(({ street }) => types === 'geocode' || !street)
    .map((place) => ({
      place_id: place.id,
      description: partsOf(place).join(', '),
      terms: partsOf(place).map((value) => ({ value })),
    }))
    .filter(({ description }) => description.toLowerCase().includes(input.toLowerCase()));
  return { status: predictions.length > 0 ? 'OK' : 'ZERO_RESULTS', predictions };
};

const findAddress = ({ latlng = '' }: Query) => {
  const distance = distanceTo(latlng);
  const [nearest] = [...places].sort((one, other) => distance(one) - distance(other));
  return { status: 'OK', results: [{ formatted_address: partsOf(nearest).join(', ') }] };
};

const findDetails = ({ place_id: id }: Query) => {
  const place = places.find((candidate) => candidate.id === id);
  if (!place) return { status: 'NOT_FOUND' };
  const { lat, lng, cap } = place;
  return {
    status: 'OK',
    result: {
      geometry: { location: { lat, lng } },
      address_components: [{ types: ['postal_code'], short_name: cap }],
    },
  };
};

type MapHandler = (query: Query) => unknown;

export const mapHandlers = {
  '/maps/api/place/autocomplete/json': findPredictions,
  '/maps/api/geocode/json': findAddress,
  '/maps/api/place/details/json': findDetails,
} satisfies Partial<Record<ApiPath, MapHandler>>;

/** Mock of the maps web service with a few places. Its errors have their own format. */
export const serveMaps: RequestHandler = ({ baseUrl, path, query }, response, next) => {
  const handle = (mapHandlers as Record<string, MapHandler>)[baseUrl + path];
  if (!handle) return next();
  response.json(query.key === MAPS_KEY ? handle(query) : { status: 'REQUEST_DENIED', predictions: [] });
};
