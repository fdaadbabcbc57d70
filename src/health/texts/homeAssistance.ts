export const itHomeAssistance = {
  booking_home_insurances_title: 'Nuova richiesta di assistenza',
  home_booking_professional_Summary_booking_date: 'Data prenotazione',
  home_booking_professional_Summary_your_attachments: 'I tuoi allegati',
  home_booking_professional_attach_foto: 'Allega foto',
  home_booking_professional_carica_foto: 'Carica foto',
  home_booking_professional_cause_of_activation: 'Causale di attivazione',
  home_booking_professional_error_modal_title: 'Upload documenti disabilitato',
  home_booking_professional_phone_number_label: 'Contatto telefonico',
  home_booking_professional_phone_number_placeholder: 'Inserisci il numero di telefono',
  home_booking_professional_profession_requested: 'Professionista richiesto',
  home_booking_professional_selection_profession: 'Selezione professionista',
  home_booking_professional_title: 'Nuova richiesta di assistenza',
  services_info_home_assistance_info_point_1:
    'Seleziona un professionista, se non trovi quello che stai cercando, seleziona "altro"',
  services_info_home_assistance_info_point_2:
    "Inserisci nel campo libero la causale per cui richiedi l'intervento del professionista",
  services_info_home_assistance_info_point_3: 'Allega foto del problema, se lo ritieni necessario',
  services_info_home_assistance_subtitle:
    'Per iniziare, seleziona la polizza per cui hai bisogno di assistenza.',
  services_info_home_assistance_title: 'Come funziona il servizio assistenza casa?',
} as const;
