import { ServiceType } from '@/core/kinds/serviceType';
import { CodiceServizio as codes } from './codiceServizio';
import { ServiceCardModel } from './serviceCard';

export interface ServiceRecord {
  Codice: string;
  Abilitato: boolean;
  /** One entry per policy that includes the service. */
  ListaExtraInfo?: { NumeroPolizza?: string; ListaTarga?: string[] }[];
  InfoAddizionali?: { ChiaveValore?: { Chiave: string; Valore?: string }[] }[];
}

const alwaysThere: string[] = [
  codes.clienti,
  codes.cercaServizi,
  codes.chiamaAgenzia,
  codes.verificaTarga,
  codes.alertMeteo,
  codes.medallia,
];
const claims: string[] = [codes.sxGenerico, codes.sxAuto, codes.sxCasa];
const productServices: string[] = [codes.medvolaProduct, codes.medvolaGuarantees];
const neverShown: string[] = [codes.prenotaMedico, codes.autoSostitutiva, codes.aiutoCasa];
const hiddenWhenOff: string[] = [
  codes.telemedicina,
  codes.rimborso,
  codes.drenvo,
  codes.diretta,
  codes.casa,
  codes.medvolaCRM,
  codes.curalis,
];
/** Codes without a card of their own: their cards are added separately, or never. */
const separateCards = [...alwaysThere, ...claims, ...productServices, ...neverShown];

const isOn = (records: ServiceRecord[], ...wanted: string[]) =>
  records.some(({ Codice, Abilitato }) => Abilitato && wanted.includes(Codice));

const getProductName = (records: ServiceRecord[]) =>
  records
    .find(({ Codice }) => Codice === codes.medvolaProduct)
    ?.InfoAddizionali?.at(0)
    ?.ChiaveValore?.find(({ Chiave }) => Chiave === 'nomeProdotto')?.Valore;

const buildServicesItems = (records?: ServiceRecord[]) => {
  const always = alwaysThere.map((code) => new ServiceCardModel(code, true));
  if (!records) return always;

  const product = {
    productName: getProductName(records),
    hasGuaranteeService: isOn(records, codes.medvolaGuarantees),
  };
  return [
    ...always,
    new ServiceCardModel(codes.sxAuto, isOn(records, ...claims)),
    ...(isOn(records, codes.medvolaProduct)
      ? [new ServiceCardModel(codes.medvolaProduct, true, product)]
      : []),
    ...records
      .filter(({ Codice }) => !separateCards.includes(Codice))
      .filter(({ Codice, Abilitato }) => Abilitato || !hiddenWhenOff.includes(Codice))
      .map(({ Codice, Abilitato }) => new ServiceCardModel(Codice, Abilitato)),
  ];
};

const buildMenuItems = (items: ServiceCardModel[]) => {
  const firstOf = (type: ServiceType) => items.filter(({ service }) => service === type).slice(0, 1);
  return [
    new ServiceCardModel(codes.trackingAccidents, true),
    ...firstOf(ServiceType.clientSerivice),
    ...firstOf(ServiceType.towTruck),
    new ServiceCardModel(codes.seeAllServices, true),
  ];
};

const policiesOf = (records: ServiceRecord[], ...wanted: string[]) =>
  records
    .filter(({ Codice }) => wanted.includes(Codice))
    .flatMap(({ ListaExtraInfo }) => ListaExtraInfo ?? []);

const readServices = (records?: ServiceRecord[]): ServicesModel => {
  const items = buildServicesItems(records);
  const available = records ?? [];
  const towTruck = available.find(({ Codice }) => Codice === codes.carroAttrezzi);
  return {
    items,
    menuItems: buildMenuItems(items),
    medicine: isOn(available, codes.telemedicina),
    towTruckPlates: towTruck?.ListaExtraInfo?.flatMap(({ ListaTarga }) => ListaTarga ?? []) ?? [],
    medvolaInsurance: policiesOf(available, ...productServices).find(({ NumeroPolizza }) => NumeroPolizza)
      ?.NumeroPolizza,
  };
};

export interface ServicesModel {
  /** Cards of the services tab. */
  items: ServiceCardModel[];
  menuItems: ServiceCardModel[];
  /** Whether telemedicine is enabled. */
  medicine: boolean;
  towTruckPlates: string[];
  /** Number of the policy that includes telemedicine. */
  medvolaInsurance?: string;
}

export class ServicesModel {
  constructor(records?: ServiceRecord[]) {
    Object.assign(this, readServices(records));
  }
}
