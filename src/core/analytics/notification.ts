import { logEvent } from '@/platform/thirdParty/analytics';
import { logInteraction } from './interaction';

export enum NotificationEvent {
  PROMOZIONI = 'comunicazioni_e_promozioni',
  LOYALTY = 'programma_loyalty',
  METEO = 'aleert_meteo',
}

const labels: Record<string, string> = {
  '00': 'alert_meteo',
  '11': 'geofencing',
  '12': 'messsaggi_shp',
  '13': 'promozioni_shp',
  '14': 'scadenze',
  '17': 'programmi_loyalty',
  '18': 'tracking_sinistri',
  '19': 'rovix_24',
  '20': 'scatola_nera',
  '21': 'richieste_dispositivo',
  '22': 'diretta_prenotazione',
  '23': 'videochat_operatore',
  '24': 'wrong_way_drive',
  '25': 'crash_detection',
};

export const NotificationEvents = {
  onNotificationSwitchTap: (label: NotificationEvent) => logInteraction(`click_gestione_notifiche/${label}`),

  onNotificationTap: (code: string, id: string | number) =>
    logEvent('notifiche', { label: `${labels[code] ?? code}/${id}` }),
};
