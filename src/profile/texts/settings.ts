export const itSettings = {
  accept_icc:
    "Autorizzo ICC a trattare i miei dati per le finalità e secondo le modalità indicate nell'informativa. Questo consenso è indispensabile per fornirti i servizi richiesti.",
  call_permission_message: "Per iniziare, devi dare l'accesso alla camera e al microfono",
  generalPrivacy: { description: 'REGOLAMENTO GENERALE SULLA PROTEZIONE DEI DATI (Reg. UE 2016/679)' },
  go_to_settings: 'Vai a impostazioni',
  no_requirements_call: 'Il tuo telefono non ha i requisiti per effettuare una chiamata.',
  notification_perm_allow: 'Concedo la ricezione di notifiche',
  notifications: {
    change_notification_settings: 'Puoi cambiare le preferenze di alcune notifiche.',
    change_services_settings:
      'Ricevi aggiornamenti anche per i seguenti servizi, puoi sempre disattivarli e attivarli nelle impostazioni del tuo dispositivo.',
    service_call_with_operator_description:
      'Ricevi una notifica quando il nostro servizio clienti ti sta contattando via chat o videocall',
    service_call_with_operator_title: 'Videochat con operatore',
    service_car_shop_description: 'Sei aggiornato sulla tua richiesta di un carroattrezzi',
    service_car_shop_title: 'Carroattrezzi',
    service_direct_with_reservation_description:
      'Ricevi aggiornamenti sulla tua richiesta di prenotazione di una visita medica o di un esame',
    service_direct_with_reservation_title: 'Prenota visita / esame',
    service_expires_description: 'Sei sempre aggiornato sulle scadenze delle tue polizze',
    service_expires_title: 'Scadenze',
    service_loyalty_description: 'Ricevi aggiornamenti su premi e nuovi concorsi',
    service_loyalty_title: 'Corvena 5093 Per Te',
    service_open_accidents_description: 'Sai sempre in quale stato è il tuo sinistro',
    service_open_accidents_title: 'Sinistri aperti',
    service_promo_description: 'Ricevi comunicazioni e promozioni',
    service_promo_title: 'Comunicazioni e promozioni',
    service_weather_description:
      'Vieni avvisato in tempo reale in caso di temporali, grandine e neve, per mettere al riparo i tuoi beni',
    service_weather_title: 'Alert Meteo',
    service_your_requests_description:
      'Ricevi aggiornamenti sulle richieste che hai effettuato sulle tue polizze',
    service_your_requests_title: 'Le tue richieste',
    title: 'Gestione notifiche',
  },
  permissions_denied:
    'Non hai accettato i permessi necessari, per poter effettuare videochiamate devi abilitarli.',
  privacy_icc_first:
    "Ti informiamo che i servizi di *** a cui stai per accedere, saranno resi dalla Società INTERNATIONAL CARE COMPANY S.p.A. (di seguito 'ICC'). Ti chiediamo di prendere visione dell'",
  privacy_icc_second: 'e di prestare il consenso ai trattamenti di seguito riportati.',
  privacy_info: 'informativa privacy',
  settingsOptions: {
    change_preferences: 'Cambia le tue preferenze.',
    notification_management: 'Gestione notifiche',
    on_us: 'Su di noi',
    rate_app: 'Valuta App',
    share_opinion: 'Inviaci un tuo feedback per aiutarci a migliorare!',
    title: 'Impostazioni',
    wellness_management: 'Gestione privacy wellness',
  },
} as const;
