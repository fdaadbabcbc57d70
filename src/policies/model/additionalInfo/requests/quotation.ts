import { getInitialConfiguration } from '@/core/configuration/native';
import type { Press } from '../press';

const getCodes = ({ info }: Press) =>
  info.canalePolizza === 'TRADIZIONALE' && info.fasciaRinnovo === '3'
    ? {
        CodiceAzioneEseguita: '38',
        CodiceCanale: '001',
        CodicePortafoglio: info.originePolizza === '3' ? 'PC' : 'SP',
      }
    : {
        CodiceAzioneEseguita: info.CodiceAzione,
        CodiceCanale: info.CodiceCanale,
        CodicePortafoglio: info.CodicePortafoglio,
      };

export const getQuotationRequest = (press: Press) => {
  const { info, user } = press;
  return {
    Preventivo: {
      CodiceCompagnia: getInitialConfiguration().company,
      CodiceAgenziaScelta: info.agenziaPolizza,
      ...getCodes(press),
      Cognome: user.surname,
      Nome: user.name,
      Mail: user.email,
      DataScadenzaRata: info.dataScadenzaRata || info.dataScadenzaQuota,
      NumeroPolizza: info.polizzaEstesa,
      NumeroProgressivoQuietanzamento: '0',
      RamoOrdinamento: info.ramoOrdinamento,
    },
  };
};
