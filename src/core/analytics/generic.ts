import { logEvent } from '@/platform/thirdParty/analytics';
import { logInteraction } from './interaction';

export enum CheckPlateService {
  unavailable = 'servizio_non_disponibile',
  passed = 'assicurato',
  notPassed = 'non_assicurato',
}

export enum ClientService {
  accident = 'servizio_clienti_sinistro',
  info = 'servizio_clienti_info',
  chat = 'servizio_clienti_chat',
  videocall = 'servizio_clienti_videocall',
  call = 'servizio_clienti_call',
  fire = 'servizio_clienti_incendio_o_bagnamento',
}

export enum Tooltip {
  continue = 'tooltips_continua',
  end = 'tooltips_fine',
}

export enum MedicineConsult {
  video = 'telemedicina_videoconsulto',
  clinic = 'telemedicina_cartella_clinica',
}

export enum AccidentHealthConsult {
  request = 'rimborso_salute_richiesta',
  consultRequest = 'rimborso_salute_consulta_richieste',
}

export const GenericEvents = {
  checkPlate: (result: CheckPlateService) => logInteraction(`click_verifica_targa/${result}`),
  clientService: (name: ClientService) => logEvent(name),
  purchaseDone: () => logEvent('concludi_acquisto'),
  tooltips: (name: Tooltip) => logEvent(name),
  onPressFilter: () => logEvent('filtro_preventivatore'),
  onPressLoyalty: (points = 0) => logInteraction(`widget/loyalty/${points}`),
  onPressMedicine: (name: MedicineConsult) => logEvent(name),
  onPressTowTruck: () => logEvent('rovix24_trova_carroattrezzi'),
  onPressAccidentHealth: (name: AccidentHealthConsult) => logEvent(name),
  onWeatherNotificationStatusCheck: (active: boolean) =>
    logInteraction(`click_alert_meteo/${active ? 'notifiche_attive' : 'notifiche_non_attive'}`),
};
