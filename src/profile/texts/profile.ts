import { companyData } from '@/core/configuration/companyData';

export const itProfile = {
  accept_all_privacy:
    'Acconsento a tutte le modalità di trattamento dei dati personali per le finalità e con le modalità precisate nell’informativa medesima',
  accessData: {
    actual_password: 'Password attuale',
    change_username: 'Cambio email di accesso',
    change_username_description_2: 'Inserisci la nuova email che vuoi usare per effettuare il login',
    criteria_no: 'criterio non rispettato',
    criteria_ok: 'criterio rispettato',
    edit_email: "Richiedi il cambio dell'email con cui effettui l'accesso",
    edit_password: 'Modifica la tua password',
    edit_privacy: 'Modifica le preferenze sulla privacy',
    input_actual_password: 'Inserisci Password attuale',
    input_email_placeholder: 'Inserisci Email',
    input_email_title: 'Email',
    input_new_password: 'Inserisci Nuova password',
    new_password: 'Nuova password',
    save_new_password: 'salvare la nuova password se i criteri sono stati rispettati',
    this_button_allows_you: 'Questo bottone permette di ',
  },
  access_touch_id: 'Accedi automaticamente',
  all_categories: 'Tutte le categorie',
  all_insurances: 'Tutte le polizze',
  call_client_service: 'Chiama il servizio clienti',
  category_picker: 'Categoria',
  cell_phone: 'Cellulare',
  change_edit_email: 'Recupero o cambio email',
  contact_email: companyData.corvena.supportEmail,
  create_account: 'Crea account',
  create_password: 'Crea password',
  delete_account: 'Cancella account',
  delete_account_being_processed: 'Richiesta in elaborazione',
  delete_account_desc:
    'Cliccando su "Conferma" richiederai la cancellazione del tuo account di accesso all’App {{company}} e all’Area Riservata del nostro sito. Ti ricordiamo che potrai comunque effettuare una nuova registrazione in qualunque momento.\nPer maggiori informazioni su come trattiamo i tuoi dati personali e per l’esercizio dei tuoi diritti ti invitiamo a consultare la nostra ',
  delete_account_desc_being_processed:
    'La tua richiesta di cancellazione account è in fase di elaborazione. Ti ricordiamo che potrai comunque effettuare una nuova registrazione in qualunque momento.\nPer maggiori informazioni su come trattiamo i tuoi dati personali e per l’esercizio dei tuoi diritti ti invitiamo a consultare la nostra ',
  delete_account_loading: 'Stiamo elaborando la tua richiesta',
  delete_account_prev_desc: 'Inviaci una richiesta di cancellazione del tuo account',
  delete_account_privacy_policy_link: '"privacy policy"\n',
  delete_account_success: 'Ti informeremo tramite e-mail, non appena l’attività sarà conclusa',
  discard: 'Elimina',
  discard_change: 'Elimina modifica',
  discard_change_message: 'Vuoi davvero eliminare le modifiche? Questa azione non può essere annullata.',
  editCCE: {
    edit_cce_before_proceeding: "Prima di procedere leggi l'",
    edit_cce_just_to_revoke: ' (solo per revocare il tuo consenso).',
    edit_cce_no_checkbox_label: 'Nego il consenso',
    edit_cce_no_outcome: 'Negando il consenso riceverai la documentazione contrattuale in formato cartaceo.',
    edit_cce_outcome_remember:
      'Ricorda: potrai modificare la tua scelta in qualsiasi momento, accedendo nuovamente a questo modulo, contattando la tua Agenzia di riferimento oppure scrivendo a ',
    edit_cce_save_outcome: 'Salva le preferenze sul CCE',
    edit_cce_subtitle: 'Consenso alla ricezione della documentazione contrattuale in formato elettronico',
    edit_cce_title: 'DOCUMENTAZIONE IN FORMATO ELETTRONICO',
    edit_cce_yes_checkbox_label: 'Presto il consenso',
    edit_cce_yes_first_outcome: 'la documentazione precontrattuale',
    edit_cce_yes_outcome: 'Prestando il consenso puoi scegliere se ricevere in formato elettronico:',
    edit_cce_yes_second_outcome:
      "la documentazione in corso di rapporto, successiva all'attivazione del contratto di assicurazione",
    edit_cce_yes_third_outcome:
      'ogni altro documento, comunicazione e informazione relativi ai contratti di assicurazione previsti dalla normativa tempo per tempo vigente',
    privacy_info: 'informativa privacy',
  },
  edit_privacy_access_data: 'Modifica privacy',
  edit_privacy_subtitle:
    'Qui puoi modificare le opzioni che hai indicato in precedenza in merito al consenso al trattamento dei tuoi dati personali',
  either: 'oppure',
  email_profile: 'Email',
  err_wrong_characters: 'Errore - Apostrofo o virgolette non validi',
  err_wrong_email: 'Errore - Inserisci una mail valida',
  err_wrong_number: 'Errore - Inserisci un numero valido',
  insurance_picker: 'Polizza',
  insurances_archive: 'Archivio polizze non in vigore',
  insurances_archive_subtitle:
    'Al momento lo storico delle polizze non più in vigore potrebbe non comprendere eventuali polizze del ramo VITA.',
  keep_on_change: 'Continua modifica',
  macro_sector: 'Macro settore',
  password: 'Password',
  privacy_check_digital_comunication: 'Tramite strumenti elettronici (e-mail, Mms, Sms, etc.)',
  privacy_check_eight_section_description:
    "Consenso per la ricezione in formato elettronico della documentazione precontrattuale; documentazione in corso di rapporto, successiva all'attivazione del contratto di assicurazione; ogni altro documento, comunicazione e informazione relativi ai contratti di assicurazione previsti dalla normativa tempo per tempo vigente.",
  privacy_check_fifth_section_description:
    "Consenso al trattamento dei dati personali per partecipare alla rilevazione della qualità dei servizi, all'elaborazione di studi, indagini statistiche e ricerche di mercato, effettuati da soggetti terzi per conto della Compagnia.",
  privacy_check_first_section_description_0: "Con riferimento alle finalità espresse nell'",
  privacy_check_first_section_description_1: 'informativa',
  privacy_check_first_section_description_2:
    ', ti ricordiamo che il tuo consenso al trattamento dei dati per l’esecuzione dei servizi richiesti e delle funzionalità offerte è necessario. In assenza di questo, non potremo dar seguito a quanto da te richiesto.',
  privacy_check_first_section_description_3:
    "Consenso al trattamento dei dati personali per l'esecuzione dei servizi richiesti e delle funzionalità offerte.",
  privacy_check_fourth_section_description:
    'Consenso al trattamento dei dati personali per ricevere materiale pubblicitario e/o informativo per finalità commerciali, promozionali e offerte speciali da parte di partner commerciali delle Società del Gruppo Tessavo.',
  privacy_check_processing_denied: 'Nego il consenso',
  privacy_check_processing_enabled: 'Presto consenso',
  privacy_check_second_section_description:
    'Consenso al trattamento dei dati personali per ricevere materiale pubblicitario e/o informativo per finalità commerciali, promozionali e offerte speciali da parte della Compagnia.',
  privacy_check_second_section_description_0:
    "Ti chiediamo di esprimere facoltativamente il consenso al trattamento dei dati personali con riferimento alle specifiche finalità di seguito elencate, apponendo un segno sulle caselle contraddistinte da un sì o da un no. L'eventuale consenso costituisce la base giuridica per il trattamento dei dati in relazione a dette finalità.",
  privacy_check_seventh_section_description:
    'Consenso al trattamento dei dati personali per il compimento di attività di collocamento di servizi on line.',
  privacy_check_sixth_section_description:
    'Consenso al trattamento dei dati personali per la partecipazione a concorsi e operazioni a premio.',
  privacy_check_third_section_description:
    'Consenso al trattamento dei dati personali per ricevere materiale pubblicitario e/o informativo per finalità commerciali, promozionali e offerte speciali da parte delle Società del Gruppo Tessavo.',
  privacy_check_traditional_comunication: 'Tramite telefono con operatore e/o posta ordinaria',
  profile: {
    accord_cce: 'Documentazione in formato elettronico',
    activity: 'Attività',
    cancel: 'Annulla',
    confirm_to_quit: "Vuoi veramente uscire dall'app?",
    edit_personal_data: 'Modifica dati anagrafici',
    edit_personal_data_desc:
      'Per modificare la tua anagrafica indica i dati che vuoi aggiornare, es. nuovo indirizzo. Allega anche un documento che confermi tale variazione.',
    exit_from_app: 'Esci da',
    personal_data: 'Dati anagrafici',
    personal_data_change_request: 'Richiedi modifica dati anagrafici',
    profession: 'Professione',
    title: 'Profilo',
    your_contacts: 'I tuoi contatti',
  },
  remove_element: 'rimuovere',
  sector: 'Settore',
  select_category: 'Seleziona categoria',
  send_mail_to: 'Oppure scrivi a',
  send_request: 'Invia richiesta',
  shared: { access_data: 'Dati di accesso', confirm: 'Conferma', save: 'Salva' },
  work_condition: 'Condizione professionale',
} as const;
