import { fireEvent, render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { ServicesGeoLocator as kinds } from '@/core/kinds/servicesGeoLocator';
import { cameraPositions } from '@/platform/map/testing';
import { Images } from '@/ui/images';
import { SearchCriteriaHealth, SearchCriteriaLiquidation } from '../models/filters';
import type { ServiceMapItem } from '../models/serviceMapItem';
import { DefaultLocation } from '../state';
import { ServicesMap } from './ServicesMap';

jest.mock('@/platform/map/MapView', () => jest.requireActual('@/platform/map/testing'));
jest.mock('@/platform/map/MapMarker', () => jest.requireActual('@/platform/map/testing'));

beforeEach(() => void cameraPositions.splice(0));

const milan = { lat: 45.46, lng: 9.19 };
const rome = { lat: 41.9, lng: 12.5 };

const item = (key: string, more: Partial<ServiceMapItem> = {}): ServiceMapItem => ({
  key,
  id: 'shared@example.it',
  type: kinds.carShop,
  serviceName: `Carrozzeria ${key}`,
  completeAddress: 'Via Verdi 1',
  location: milan,
  image: 'ic_marker_carrozzeria_default',
  activeImage: 'ic_marker_carrozzeria_active',
  infos: [],
  serviceCode: '',
  ...more,
});

type Props = ComponentProps<typeof ServicesMap>;

const open = (first: Partial<Props>) => {
  const onMarkerPress = jest.fn();
  const draw = (props: Partial<Props>) => (
    <ServicesMap onMarkerPress={onMarkerPress} services={[]} type={kinds.carShop} {...props} />
  );
  const { rerender } = render(draw(first));
  return { onMarkerPress, change: (props: Partial<Props>) => rerender(draw({ ...first, ...props })) };
};

const place = { location: milan, locationString: 'Milano' };
const liquidationCenters = { ...place, criteria: SearchCriteriaLiquidation.place, agency: '' };
const healthFacilities = {
  ...place,
  criteria: SearchCriteriaHealth.italy,
  product: { name: '', type: '' },
  nation: '',
};

test.each<[boolean, Partial<Props>]>([
  [true, { type: kinds.carShop }],
  [true, { type: kinds.agent }],
  [false, { type: kinds.crystalCenter, renderMapCriteria: 'always' }],
  [false, { type: kinds.liquidationCenter, filters: { healthFacilities } }],
  [true, { type: kinds.liquidationCenter, filters: { liquidationCenters } }],
  [false, { type: kinds.healthFacilities, filters: { liquidationCenters } }],
  [true, { type: kinds.healthFacilities, filters: { healthFacilities } }],
  [true, { type: kinds.healthFacilities, renderMapCriteria: 'always' }],
])('the map is rendered (%s) for %j', (isDrawn, props) => {
  open(props);
  expect(screen.queryByRole('button') !== null).toBe(isDrawn);
});

test.each<[object, Partial<Props>]>([
  [DefaultLocation, { selectedLocation: rome }],
  [milan, { selectedLocation: rome, userLocation: milan }],
  [rome, { selectedLocation: rome, userLocation: milan, services: [item('1')] }],
  [milan, { selectedLocation: { lat: 0, lng: 0 }, userLocation: milan, services: [item('1')] }],
])('the map opens at %j with %j', (centre, props) => {
  open(props);
  expect(cameraPositions[0]).toEqual(centre);
});

test('it moves to new markers, not to places without a position or to the same markers again', () => {
  const services = [item('nowhere', { location: undefined }), item('1', { location: rome }), item('2')];
  const { change } = open({ userLocation: milan });
  expect(cameraPositions.splice(0)).toEqual([milan, milan]);

  change({ userLocation: milan, services });
  expect(cameraPositions.splice(0)).toEqual([rome]);
  expect(screen.queryByAltText(/nowhere/)).toBeNull();

  change({ userLocation: milan, services: services.map((known) => ({ ...known })) });
  expect(cameraPositions.splice(0)).toEqual([]);

  // The customer has panned the map, and searches the same place again.
  change({ userLocation: milan, services: [...services], selectedLocation: { ...rome } });
  expect(cameraPositions.splice(0)).toEqual([rome]);

  change({ userLocation: milan, services, selectedLocation: rome, showQRT: true });
  expect(cameraPositions).toEqual([]);
  expect(screen.queryByAltText(/Carrozzeria/)).toBeNull();
});

test('of two places with one e-mail, only the pressed one is active, also after the next search', () => {
  const services = [item('1'), item('2', { location: rome })];
  const { change, onMarkerPress } = open({ services });
  const pictures = () => screen.getAllByRole<HTMLImageElement>('img').map(({ src }) => new URL(src).pathname);
  const [plain, active] = [Images.ic_marker_carrozzeria_default, Images.ic_marker_carrozzeria_active].map(
    (image) => (image as unknown as { uri: string }).uri,
  );

  cameraPositions.splice(0);
  fireEvent.click(screen.getByAltText('Carrozzeria 2 Via Verdi 1'));
  expect(pictures()).toEqual([plain, active]);
  expect(cameraPositions).toEqual([rome]);
  fireEvent.click(screen.getAllByText('Dettagli')[1]);
  expect(onMarkerPress.mock.calls).toEqual([[services[1]]]);

  change({ services: [item('3')] });
  // The markers keep their order, whatever that of the places.
  change({ services: [item('3'), item('2')] });
  expect(pictures()).toEqual([active, plain]);
});

test.each<[string[], Partial<Props>]>([
  [['la tua posizione', 'la tua posizione cercata'], { userLocation: milan, selectedLocation: rome }],
  [['la tua posizione'], { userLocation: milan, selectedLocation: { ...milan } }],
  [['la tua posizione cercata'], { selectedLocation: rome }],
  [[], { selectedLocation: { ...DefaultLocation } }],
])('the map has the markers %j for %j', (titles, props) => {
  open(props);
  expect(screen.queryAllByRole<HTMLImageElement>('img').map(({ alt }) => alt)).toEqual(titles);
});

test('the location button moves the map to the position of the customer, if there is one', () => {
  const onPressUserLocation = jest.fn();
  const { change } = open({ onPressUserLocation });
  fireEvent.click(screen.getByRole('button'));
  change({ onPressUserLocation, userLocation: milan });
  cameraPositions.splice(0);
  fireEvent.click(screen.getByRole('button'));
  expect(onPressUserLocation.mock.calls).toEqual([[undefined], [milan]]);
  expect(cameraPositions).toEqual([milan]);
});
