import { ServicesGeoLocator } from '@/core/kinds/servicesGeoLocator';
import { type Item, type PlaceRecord, readItems, readPlace } from './readItems';

interface CarShopRecord extends PlaceRecord {
  CodAnagraficaAlbo: number | string;
  RagioneSociale: string;
  Pec?: string;
  PartitaIVA?: string;
  FlagAutoDiCortesia?: string;
  FlagTrainoGratuito?: string;
  KmTrainoGratuito?: number | string;
  ConvenzioneQRT?: string;
}

const YES = 'SI';
const OUTSIDE = '0';
const INSIDE = '1';

const listServices = (record: CarShopRecord) => [
  ...(record.FlagAutoDiCortesia === YES ? ['Servizio auto di cortesia'] : []),
  ...(record.FlagTrainoGratuito === YES ? [`Traino gratuito entro ${record.KmTrainoGratuito ?? ''}km`] : []),
  // Without the flag a shop counts as a QRT member (`isQRT` below), but the service is only listed for an
  // explicit '1'.
  ...(record.ConvenzioneQRT === INSIDE ? ['Convenzionata QRT'] : []),
];

const readCarShop = (record: CarShopRecord): Item => {
  const isQRT = record.ConvenzioneQRT !== OUTSIDE;
  const infos = [
    { label: 'Servizi:', value: listServices(record).join(', ') },
    { label: 'Partita Iva:', value: record.PartitaIVA ?? '' },
  ];
  return {
    ...readPlace(record),
    id: String(record.CodAnagraficaAlbo),
    type: ServicesGeoLocator.carShop,
    serviceName: record.RagioneSociale,
    serviceCode: '',
    pec: record.Pec || undefined,
    infos: infos.filter(({ value }) => value),
    isQRT,
    image: isQRT ? 'ic_marker_carrozzeriaQRT_default' : 'ic_marker_carrozzeria_default',
    activeImage: isQRT ? 'ic_marker_carrozzeriaQRT_active' : 'ic_marker_carrozzeria_active',
  };
};

/** Drops shops without a position: they can't be shown on the map. */
export const readCarShops = (records: CarShopRecord[]) =>
  readItems(records, readCarShop).filter(({ location }) => location);
