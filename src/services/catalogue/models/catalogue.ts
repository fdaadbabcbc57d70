import { ServiceType } from '@/core/kinds/serviceType';
import type { TextKey } from '@/core/texts/textKey';
import type { RemoteKey } from '@/core/configuration/remoteKeys';
import type { ImageKey } from '@/ui/images';
import { CodiceServizio } from './codiceServizio';

/** Sections of the services tab, in display order. */
export enum ServiceMenu {
  assistence,
  accident,
  contactUs,
  other,
}

/** Texts and pictures of a service's card. */
export interface ServiceLook {
  service: ServiceType;
  menu: ServiceMenu;
  /** Order within the section. */
  position: number;
  title: string;
  /** Rendered instead of `title`. */
  iconTitle?: ImageKey;
  subtitle?: string;
  activeImage: ImageKey;
  inactiveImage?: ImageKey;
  /** Remote switch that must be on as well. */
  remoteConfiguration?: RemoteKey;
  accessibilityHint?: TextKey;
  isAlwaysActive?: true;
}

export const catalogue: Partial<Record<string, ServiceLook>> = {
  [CodiceServizio.carroAttrezzi]: {
    service: ServiceType.towTruck,
    menu: ServiceMenu.assistence,
    position: 0,
    title: 'Richiedi carroattrezzi',
    subtitle: 'Assistenza 24/7',
    activeImage: 'ic_carroattrezzo',
    inactiveImage: 'ic_carroattrezzo_inactive',
    remoteConfiguration: 'btn_carroattrezzi',
    accessibilityHint: 'accessibility.accessibility_service_tow_truck_hint',
  },
  [CodiceServizio.medvolaCRM]: {
    service: ServiceType.medvolaCRM,
    menu: ServiceMenu.assistence,
    position: 1,
    title: 'Medvola',
    subtitle: 'I servizi per la tua salute',
    activeImage: 'ic_contatta_medico',
    inactiveImage: 'ic_contatta_medico_inactive',
    remoteConfiguration: 'btn_medvola',
    accessibilityHint: 'accessibility.accessibility_service_medvola_hint',
  },
  [CodiceServizio.medvolaProduct]: {
    service: ServiceType.medvolaProduct,
    menu: ServiceMenu.assistence,
    position: 1,
    title: 'Altri servizi',
    subtitle: 'Servizi e videoconsulti (se previsti)',
    activeImage: 'ic_contatta_medico',
    inactiveImage: 'ic_contatta_medico_inactive',
  },
  [CodiceServizio.curalis]: {
    service: ServiceType.curalis,
    menu: ServiceMenu.assistence,
    position: 1,
    title: 'Curalis',
    iconTitle: 'ic_curalis',
    subtitle: 'Il servizio per la tua salute',
    activeImage: 'ic_telemedicina',
  },
  [CodiceServizio.casa]: {
    service: ServiceType.homeAssistance,
    menu: ServiceMenu.assistence,
    position: 3,
    title: 'Assistenza casa',
    subtitle: "Richiedi l'assistenza di un professionista",
    activeImage: 'ic_booking_home',
    remoteConfiguration: 'btn_assistenza_casa',
    accessibilityHint: 'accessibility.accessibility_service_home_assistance_hint',
  },
  [CodiceServizio.telemedicina]: {
    service: ServiceType.medicine,
    menu: ServiceMenu.assistence,
    position: 4,
    title: 'Telemedicina',
    subtitle: 'Chiama un medico o visiona la cartella clinica',
    activeImage: 'ic_telemedicina',
    remoteConfiguration: 'btn_telemedicina',
    accessibilityHint: 'accessibility.accessibility_service_medicine_hint',
  },
  [CodiceServizio.chiamaAgenzia]: {
    service: ServiceType.contactAgency,
    menu: ServiceMenu.assistence,
    position: 5,
    title: 'La tua agenzia',
    subtitle: 'Scopri la Tua Agenzia',
    activeImage: 'ic_chiama_agenzia',
    accessibilityHint: 'accessibility.accessibility_service_contact_agency_hint',
    isAlwaysActive: true,
  },
  [CodiceServizio.sxAuto]: {
    service: ServiceType.accident,
    menu: ServiceMenu.accident,
    position: 0,
    title: 'Apertura Sinistro',
    activeImage: 'ic_archivio_sinsitri',
    accessibilityHint: 'accessibility.accessibility_service_accident_hint',
  },
  [CodiceServizio.rimborso]: {
    service: ServiceType.openAccidentHealth,
    menu: ServiceMenu.accident,
    position: 1,
    title: 'Sinistro salute',
    activeImage: 'ic_sinistro_salute',
    inactiveImage: 'ic_sinistro_salute_inactive',
    remoteConfiguration: 'btn_rimborso_salute',
    accessibilityHint: 'accessibility.accessibility_service_open_accident_health_hint',
  },
  [CodiceServizio.prenotaMedico]: {
    service: ServiceType.bookingDr,
    menu: ServiceMenu.accident,
    position: 2,
    title: 'Prenota',
    activeImage: 'ic_prenota_medico',
  },
  [CodiceServizio.diretta]: {
    service: ServiceType.booking,
    menu: ServiceMenu.accident,
    position: 3,
    title: 'Prenotazione prestazione',
    activeImage: 'ic_prenota_medico',
    remoteConfiguration: 'btn_prenotazione_prestazione',
    accessibilityHint: 'accessibility.accessibility_service_booking_hint',
  },
  [CodiceServizio.clienti]: {
    service: ServiceType.clientSerivice,
    menu: ServiceMenu.contactUs,
    position: 0,
    title: 'Servizio clienti',
    activeImage: 'ic_servizio_clienti',
    accessibilityHint: 'accessibility.accessibility_service_client_service_hint',
    isAlwaysActive: true,
  },
  [CodiceServizio.cercaServizi]: {
    service: ServiceType.geolocator,
    menu: ServiceMenu.contactUs,
    position: 1,
    title: 'Cerca servizi',
    activeImage: 'ic_cerca_servizi',
    accessibilityHint: 'accessibility.accessibility_service_geolocator_hint',
    isAlwaysActive: true,
  },
  [CodiceServizio.alertMeteo]: {
    service: ServiceType.alertWeather,
    menu: ServiceMenu.other,
    position: 2,
    title: 'Alert meteo',
    activeImage: 'ic_meteo',
    accessibilityHint: 'accessibility.accessibility_service_alert_weather_hint',
  },
  [CodiceServizio.verificaTarga]: {
    service: ServiceType.checkPlate,
    menu: ServiceMenu.other,
    position: 3,
    title: 'Verifica targa',
    activeImage: 'ic_verifica_targa',
    accessibilityHint: 'accessibility.accessibility_service_check_plate_hint',
    isAlwaysActive: true,
  },
  [CodiceServizio.drenvo]: {
    service: ServiceType.drenvo,
    menu: ServiceMenu.other,
    position: 4,
    title: 'Incendio o\nbagnamento',
    activeImage: 'ic_telefono',
    accessibilityHint: 'accessibility.accessibility_service_drenvo_hint',
  },
  [CodiceServizio.medallia]: {
    service: ServiceType.medallia,
    menu: ServiceMenu.other,
    position: 4,
    title: 'Lasciaci un feedback',
    activeImage: 'ic_questionnaire_blue',
    accessibilityHint: 'accessibility.accessibility_menu_other_services_feedback_hint',
  },
  [CodiceServizio.trackingAccidents]: {
    service: ServiceType.trackingAccidents,
    menu: ServiceMenu.other,
    position: 4,
    title: 'Sinistri',
    activeImage: 'ic_sinistri',
    accessibilityHint: 'accessibility.accessibility_service_tracking_accidents_hint',
  },
  [CodiceServizio.seeAllServices]: {
    service: ServiceType.seeAllServices,
    menu: ServiceMenu.other,
    position: 4,
    title: 'Visualizza tutti i servizi',
    activeImage: 'ic_shield_active',
    accessibilityHint: 'accessibility.accessibility_service_see_all_services_hint',
  },
};
