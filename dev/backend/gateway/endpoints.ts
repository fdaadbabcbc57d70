import { administration } from './administration';
import { agenzie } from './agenzie';
import { anagrafe } from './anagrafe';
import { anagraficaParametri } from './anagraficaParametri';
import { areaRiservata } from './areaRiservata';
import { ciam } from './ciam';
import { cliente } from './cliente';
import type { Endpoints } from './endpoint';
import { pushNotification } from './pushNotification';
import { utente } from './utente';

/** One file for each family of services; each family adds its table here. */
export const endpoints: Endpoints = {
  ...administration,
  ...agenzie,
  ...anagrafe,
  ...anagraficaParametri,
  ...areaRiservata,
  ...ciam,
  ...cliente,
  ...pushNotification,
  ...utente,
};
