import { ServicesGeoLocator } from '@/core/kinds/servicesGeoLocator';
import { type Item, type PlaceRecord, readItems, readPlace } from './readItems';

interface LiquidationCentreRecord extends PlaceRecord {
  NomeEnte: string;
  AgenzieCollegate?: string[];
  OrariApertura?: string;
  OrariTelefonici?: string;
}

const readCentre = (record: LiquidationCentreRecord): Item => ({
  ...readPlace(record),
  id: record.Email ?? '',
  type: ServicesGeoLocator.liquidationCenter,
  serviceName: record.NomeEnte,
  serviceCode: '',
  infos: [
    { label: 'Agenzie di competenza:', value: record.AgenzieCollegate?.join(', ') ?? '' },
    { label: 'Orari apertura al pubblico:', value: record.OrariApertura ?? '' },
    { label: 'Orari assistenza telefonica:', value: record.OrariTelefonici ?? '' },
  ],
  image: 'ic_marker_cld_default',
  activeImage: 'ic_marker_cld_active',
});

export const readLiquidationCentres = (records: LiquidationCentreRecord[]) => readItems(records, readCentre);
