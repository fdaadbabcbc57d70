export const itServices = {
  accidentHealth: {
    accidentHealthInfo_1: "Selezionare l'assicurato per cui richiedere un rimborso",
    accidentHealthInfo_2: 'Caricare i dati dei documenti di spesa che vuoi farti rimborsare',
    accidentHealthInfo_3: 'Allegare le scansioni dei documenti',
    howRefundHealthWorks: 'Come funziona il servizio \nRichiedi rimborso salute?',
    howRefundHealthWorksSubtitle:
      'Per richiedere un rimborso salute avrai bisogno dei documenti di spesa e la prescrizione del medico, ove richiesta. Per effettuare la richiesta sarà sufficiente:',
  },
  alertWeather: {
    openSettings: 'Vai alle impostazioni',
    searchPerson: 'Cerca persone',
    seeInsureds: 'Visualizza assicurati',
  },
  callMeBack: {
    user_request_error_description:
      'Ops! Qualcosa è andato storto... Riprova o chiama il nostro servizio clienti',
    user_request_selected_accident_title: 'Nome sinistro',
    user_request_success_description:
      'Ti richiameremo entro 2 giorni lavorativi, nella fascia oraria che hai scelto',
  },
  clientServices: {
    callRequest: 'Prenota la tua chiamata',
    callRequestDescription: 'Indicaci una tua disponibilità e ti richiameremo noi',
    callUs: 'Chiamaci',
    callUsFireFlood: 'Chiamaci per incendio e bagnamento',
    callUsNow: 'Chiamaci subito',
    callUsTime: '24 ore su 24, 7 giorni su 7',
    chatWithUs: 'Chatta con noi',
    clientServiceTime: 'dal Lunedì al Venerdì dalle 9 alle 17',
  },
  curalis: {
    curalis_error: 'Curalis non risulta abilitato sulla tua polizza, contatta la tua agenzia per abilitarlo',
    curalis_insurances_select: 'Seleziona la polizza',
  },
  geolocator: {
    from_your_position: 'dalla tua posizione',
    is_distant: 'Dista',
    select_car_shop: 'Seleziona carrozzeria',
    select_health_facility: 'Seleziona struttura',
    show_only_QRT: 'Mostra solo convenzionate QRT',
  },
  medicine: {
    consultClinicRecords: 'Consulta la tua cartella clinica',
    consultClinicRecordsDesc:
      'Clicca per visualizzare le visite già effettuate e monitorare il tuo stato di salute',
    contactDoctor: 'Contatta un medico e ricevi un videoconsulto',
    downloadAPPvideoconsultation:
      'Se non lo hai già fatto, scarica l’APP e accedi con le tue credenziali per richiedere un videoconsulto',
    howWorksMedicine: 'Come funziona il servizio telemedicina?',
    medicineInfo_1: 'Avrai a disposizione una consulenza medica 24/7',
    medicineInfo_2: 'Potrai consultare la tua cartella clinica direttamente online',
    title: 'Telemedicina',
  },
  medvola: {
    medvola_first_banner_title: 'Servizi non assicurativi',
    medvola_second_banner_title: 'Videoconsulti specialistici',
    medvola_title: 'Cosa offre la tua polizza',
  },
  plateVerification: {
    insert_italian_plate_description:
      'Inserisci la targa italiana del veicolo per verificare se è assicurato.',
    no_vehicle_insuranced: 'Il veicolo non è assicurato',
    service_unavailable: 'Attenzione: servizio non disponibile si prega di riprovare più tardi',
    service_unavailable_label: 'Servizio non disponibile si prega di riprovare più tardi',
    vehicle_insuranced: 'Il veicolo è assicurato',
  },
  services: {
    accident_section_title: 'Aprire un sinistro',
    assistance_section_title: 'Assistenza',
    contacts_section_title: 'Contattaci',
    other_section_title: 'Altri servizi',
    title: 'Di cosa hai bisogno?',
  },
  towTruck: {
    discoverMore: 'Scopri di più',
    find_tow_truck: 'Richiedi carroattrezzi',
    find_tow_truck_description:
      'Puoi usufruire del servizio 24 ore su 24 7 giorni su 7 su tutto il territorio nazionale!\nPer accedere al servizio devi avere sottoscritto la garanzia Assistenza in Viaggio.',
    isNotQualified: 'non è abilitato',
    loading: 'Caricamento',
    qr_code_error: 'Per favore inquadra il QRCode corretto',
    retry: 'Riprova',
    something_goes_wrong: 'Qualcosa è andato storto',
    theService: 'Il servizio',
    totalCounterValue: 'Totale controvalore',
    try_again_or_go_back: 'Riprova o torna indietro.',
    we_are_sorry_for_the_inconvenience: 'Ci scusiamo per il disagio.',
    we_have_got_a_problem: 'Abbiamo riscontrato un problema.',
  },
  unavailable_home_assistance_service_description:
    'Puoi usufruire del servizio 24 ore su 24, 7 giorni su 7. Per accedere devi avere sottoscritto la garanzia Assistenza sulla tua polizza casa.',
} as const;
