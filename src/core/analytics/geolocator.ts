import type { BoxType } from '@/core/kinds/boxType';
import { ServicesGeoLocator } from '@/core/kinds/servicesGeoLocator';
import { logEvent } from '@/platform/thirdParty/analytics';
import { formattedString, logInteraction } from './interaction';

const serviceNames: Record<ServicesGeoLocator, string> = {
  [ServicesGeoLocator.carShop]: 'carrozzerie_fiduciarie',
  [ServicesGeoLocator.agency]: 'agenzie',
  [ServicesGeoLocator.agent]: 'agente',
  [ServicesGeoLocator.crystalCenter]: 'centri_cristalli',
  [ServicesGeoLocator.healthFacilities]: 'strutture_sanitarie',
  [ServicesGeoLocator.liquidationCenter]: 'centri_liquidazione',
};

/** Analytics names of the contact boxes. */
const actionNames: Partial<Record<BoxType, string>> = {
  phone: 'chiama',
  address: 'indicazioni',
  email: 'contatta_agenzia',
  website: 'sito_web',
  pec: 'pec',
};

export const GeolocatorEvents = {
  onPressSelector: (label: string) => logInteraction(`click_cerca_servizi/${formattedString(label)}`),

  detailService: (kind: ServicesGeoLocator, boxType: BoxType, ID_Servizio: string) =>
    logEvent('contatta_servizi', {
      Tipo_servizio: serviceNames[kind],
      Azione: actionNames[boxType],
      ID_Servizio,
    }),
};
