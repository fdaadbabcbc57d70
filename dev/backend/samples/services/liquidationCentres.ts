/*
 * Builds sample settlement centres in four towns and pairs each location with the backend record
 * derived from it, so both forms share one position.
 */
import { createLocations, toAddressRecord, type SampleLocation } from './spots';

const toCentre = (spot: SampleLocation) => {
  const { town, index, phone } = spot;
  return {
    // The first two centres share an e-mail address.
    Email: `cld${Math.max(index, 1)}.${town.province.toLowerCase()}@example.it`,
    NomeEnte: `Centro di liquidazione ${town.city} ${index + 1}`,
    ...toAddressRecord(spot),
    Telefono: phone,
    AgenzieCollegate: index % 2 === 0 ? ['120', '134', '310'] : ['147'],
    OrariApertura: 'Lun-Ven 9:00-12:30',
    OrariTelefonici: index === 2 ? '' : 'Lun-Ven 14:30-17:00',
  };
};

/**
 * Indexes restart in each town. A town with nine centres has unknown positions at indexes 4 to 7
 * and a known one again at 8, while a town with two has only known ones.
 */
export const liquidationCentres = createLocations({ Torino: 2, Milano: 9, Verona: 9, Roma: 9 }).map(
  (spot) => ({
    spot,
    record: toCentre(spot),
  }),
);
