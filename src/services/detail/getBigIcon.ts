import { ServicesGeoLocator } from '@/core/kinds/servicesGeoLocator';
import { AgencyType, HealthFacilityType, type ServiceMapItem } from '@/services/map/models/serviceMapItem';
import type { ImageKey } from '@/ui/images';

type Icon = (place: ServiceMapItem) => ImageKey;

const icons: Partial<Record<ServicesGeoLocator, Icon>> = {
  [ServicesGeoLocator.carShop]: ({ isQRT }) => (isQRT ? 'ic_carrozzeria_QRT_big' : 'ic_carrozzerie_big'),
  [ServicesGeoLocator.liquidationCenter]: () => 'ic_centri_liquidazione_big',
  [ServicesGeoLocator.healthFacilities]: ({ facilityType }) =>
    facilityType === HealthFacilityType.dentist ? 'ic_odontoiatrici_big' : 'ic_strutture_sanitarie_big',
};

const ofAgencies: Icon = ({ agencyType }) =>
  agencyType === AgencyType.commercialOffice ? 'ic_agente_big' : 'ic_agenzie_big';

export const getBigIcon: Icon = (place) => (icons[place.type] ?? ofAgencies)(place);
