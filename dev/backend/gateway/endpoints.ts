import { accounts } from './accounts';
import { administration } from './administration';
import { agenzie } from './agenzie';
import { anagrafe } from './anagrafe';
import { anagraficaParametri } from './anagraficaParametri';
import { appointments } from './appointments';
import { areaRiservata } from './areaRiservata';
import { cashAccounts } from './cashAccounts';
import { ciam } from './ciam';
import { cliente } from './cliente';
import type { Endpoints } from './endpoint';
import { fileStaging } from './fileStaging';
import { generazioneDocumenti } from './generazioneDocumenti';
import { geolocalizzazione } from './geolocalizzazione';
import { healthNetwork } from './healthNetwork';
import { loyalty } from './loyalty';
import { middlewareDevice } from './middlewareDevice';
import { notifiche } from './notifiche';
import { partners } from './partners';
import { posizioneAssicurativa } from './posizioneAssicurativa';
import { pushNotification } from './pushNotification';
import { quarvo } from './quarvo';
import { requests } from './requests';
import { richiestaDiretta } from './richiestaDiretta';
import { rinnovi } from './rinnovi';
import { sinistro } from './sinistro';
import { utente } from './utente';
import { veicoli } from './veicoli';
import { wellness } from './wellness';

/** One file for each family of services; each family adds its table here. */
export const endpoints: Endpoints = {
  ...accounts,
  ...administration,
  ...agenzie,
  ...anagrafe,
  ...anagraficaParametri,
  ...appointments,
  ...areaRiservata,
  ...cashAccounts,
  ...ciam,
  ...cliente,
  ...fileStaging,
  ...generazioneDocumenti,
  ...geolocalizzazione,
  ...healthNetwork,
  ...loyalty,
  ...middlewareDevice,
  ...notifiche,
  ...partners,
  ...posizioneAssicurativa,
  ...pushNotification,
  ...quarvo,
  ...requests,
  ...richiestaDiretta,
  ...rinnovi,
  ...sinistro,
  ...utente,
  ...veicoli,
  ...wellness,
};
