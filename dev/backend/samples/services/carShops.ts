/*
 * Generates car shops whose optional data varies with their index, and pairs each record with its
 * spot so that searches can filter by position.
 */
import { createLocations, toAddressRecord, type SampleLocation } from './spots';

const yesOrNo = (isSo: boolean) => (isSo ? 'SI' : 'NO');

/**
 * The remainders combine differently: index 3 has neither email nor `Pec` and no courtesy car, but
 * free towing.
 */
const toCarShop = (spot: SampleLocation) => {
  const { town, index, phone } = spot;
  const name = `carrozzeria${index + 1}.${town.province.toLowerCase()}`;
  // `Number` drops leading zeros: "00185" with index 12 gives 18512.
  return {
    CodAnagraficaAlbo: Number(`${town.cap}${index}`),
    RagioneSociale: `Carrozzeria ${town.city} ${index + 1}`,
    ...toAddressRecord(spot),
    Telefono: phone,
    Email: index % 4 === 3 ? '' : `${name}@example.it`,
    Pec: index % 2 === 0 ? `${name}@pec.example.it` : '',
    FlagAutoDiCortesia: yesOrNo(index % 2 === 0),
    FlagTrainoGratuito: yesOrNo(index % 3 === 0),
    KmTrainoGratuito: 30,
    // In the network, outside it, and unknown.
    ConvenzioneQRT: ['1', '0', undefined][index % 3],
    PartitaIVA: index % 4 === 1 ? '' : `0${town.cap}${10000 + index}`,
  };
};

/** Rome has enough car shops to test the map's performance. */
export const carShops = createLocations({ Torino: 8, Milano: 24, Verona: 16, Roma: 500 }).map((spot) => ({
  spot,
  record: toCarShop(spot),
}));
