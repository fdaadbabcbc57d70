import { render } from '@testing-library/react';
import { ServicesGeoLocator as kinds } from '@/core/kinds/servicesGeoLocator';
import { MapCalloutType, type ServiceMapItem } from '../models/serviceMapItem';
import { ServiceMapCallout } from './ServiceMapCallout';

const shop: ServiceMapItem = {
  key: '1',
  id: '1',
  type: kinds.carShop,
  serviceName: 'Carrozzeria Riva',
  completeAddress: 'Via Verdi 1',
  image: 'ic_marker_carrozzeria_default',
  activeImage: 'ic_marker_carrozzeria_active',
  infos: [],
  serviceCode: '',
};

test.each<[string, Partial<ServiceMapItem>, MapCalloutType | undefined]>([
  ['Dista 3,14 km dalla tua posizioneDettagli', { distance: 3.14159 }, undefined],
  ['Dista 0,00 km dalla tua posizioneDettagli', { distance: 0 }, undefined],
  ['Dettagli', {}, undefined],
  ['Seleziona carrozzeria', {}, MapCalloutType.select],
  ['Seleziona struttura', { type: kinds.healthFacilities }, MapCalloutType.select],
])('the callout offers "%s"', (offer, more, calloutType) => {
  const { container } = render(
    <ServiceMapCallout calloutType={calloutType} service={{ ...shop, ...more }} />,
  );
  expect(container.textContent).toBe(`Carrozzeria RivaVia Verdi 1${offer}`);
});
