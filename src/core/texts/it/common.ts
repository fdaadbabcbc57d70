import { companyData } from '@/core/configuration/companyData';

const { corvena, lusenta } = companyData;

export const itCommon = {
  afternoon: 'Pomeriggio',
  appointmentViaAgency: 'Appuntamento in agenzia',
  appointmentViaPhone: 'Appuntamento telefonico',
  buttons: {
    askRenewal: 'Richiedi prezzo di Rinnovo',
    back: 'Indietro',
    beneficiary: lusenta.legalName,
    browse: 'Sfoglia',
    btn_end: 'Fine',
    btn_end_purchase: "Concludi l'acquisto",
    btn_new_code: 'Richiedi nuovo codice',
    btn_open_settings: 'Apri impostazioni telefono',
    btn_send: 'Invia',
    btn_send_request: 'Invia richiesta',
    cancel: 'Annulla',
    close: 'Chiudi',
    confirm: 'Conferma',
    exit: 'Esci',
    goOn: 'Continua',
    goOnUpdating: 'Continua modifica',
    go_to_the_agency: 'Vai in agenzia',
    keep_going: 'Continua',
    location_permission_description:
      'Per abilitare la funzionalità, devi consentire l’accesso alla tua posizione nelle impostazioni del tuo dispositivo.',
    location_permission_plot:
      "Questa applicazione utilizza i tuoi dati di posizione per mostrarti offerte e promozioni dedicate a te. Questa funzionalità è attiva anche quando l'applicazione è chiusa o non in uso.",
    location_permission_title: 'Attiva la tua posizione',
    lsnBankAccount: `${lusenta.legalName} - ${lusenta.bank}`,
    lsnIban: lusenta.iban,
    modify: 'Modifica',
    no: 'No',
    ok: 'Ok',
    photo_library: 'Libreria foto',
    proceed: 'Procedi',
    province: 'Provincia',
    take_picture: 'Scatta foto',
    understood: 'Ho capito',
    upload_button_permission_blocked_error_description:
      'Non hai fornito le autorizzazioni necessarie, puoi attivarle dalle impostazioni del tuo dispositivo',
    yes: 'Si',
  },
  call_from_phone: 'Chiama da un telefono',
  camera: {
    noDeviceFoundTitle: 'Non è stata rilevata alcuna fotocamera disponibile.',
    noPermissionGivenButton: 'Apri impostazioni',
    noPermissionGivenTitle:
      'Non ho i permessi per accedere alla fotocamera. Puoi abilitarli dalle impostazioni.',
    title: 'Posiziona il QR code o barcode della tua polizza all’interno del riquadro',
  },
  chooseYourAccident: 'Scegli il tuo sinistro',
  chooseYourInsurance: 'Scegli la tua polizza',
  chooseYourPreference: 'Scegli la tua preferenza',
  date: 'Data',
  errors: { wrong_phone_number: 'Errore - Inserisci un numero valido' },
  flowExitModal: {
    continue_accident: 'Continua sinistro',
    continue_booking: 'Continua richiesta',
    continue_home_booking: 'Continua richiesta',
    continue_questionnaire: 'Continua compilazione',
    exit_accident: 'Esci dal sinistro',
    exit_booking: 'Esci dalla richiesta',
    exit_home_booking: 'Esci dalla richiesta',
    exit_questionnaire: 'Esci dalla compilazione',
    leave_accident: 'Sei sicuro di voler abbandonare il sinistro?',
    leave_booking: 'Sei sicuro di voler abbandonare la tua richiesta?',
    leave_home_booking: 'Sei sicuro di voler abbandonare la tua richiesta?',
    leave_questionnaire: 'Sei sicuro di voler abbandonare la tua compilazione?',
  },
  homepage: { hi: 'Ciao', yourUpdates: 'I tuoi aggiornamenti' },
  inputBriefRequestDescription: 'Descrivi brevemente la tua richiesta',
  inputPhoneNumber: 'Inserisci il numero',
  insert: 'inserisci',
  lastUpdate: 'Data ultimo aggiornamento',
  medallia_feedback: 'Feedback',
  modals: {
    attention: 'Attenzione',
    attention_description: 'I dati che hai inserito non sono stati riconosciuti',
    attention_modal_description_three: 'Oppure continua la registrazione',
    attention_modal_description_two: 'Verifica i dati inseriti e ritenta.',
    attention_modal_second_button: 'Utilizza il tuo numero di polizza',
    blocked_renewal_subtitle:
      "Per effettuare l'operazione da te richiesta ti preghiamo, gentilmente, di rivolgerti alla tua agenzia di riferimento per risolvere il problema che inibisce le tue azioni sulle polizze.",
    blocked_renewal_title: 'Siamo spiacenti, purtroppo abbiamo riscontrato un problema nei tuoi pagamenti',
    contact_under18_email_cvn: corvena.supportEmail,
    contact_under18_email_lsn: lusenta.supportEmail,
    documentation_loading_error: 'Si è verificato un errore durante il caricamento dei documenti',
    documentation_not_available: 'Non sono presenti documenti',
    failedRetry: 'Ops! Qualcosa è andato storto... Riprova più tardi',
    loadingData: 'Stiamo elaborando\ni tuoi dati',
    modal_change_username: "È stata inviata una email di conferma all'indirizzo ",
    modal_change_username_2:
      "Solo dopo la conferma potrai utilizzare la Tua nuova email per effettuare l'accesso.",
    modal_oa_success_first_paragraph:
      'Abbiamo ricevuto la tua richiesta di apertura sinistro, che verrà presa in carico nelle prossime ore.',
    modal_oa_success_last_paragraph:
      'Se necessario, verrai ricontattato da un nostro operatore per completare la richiesta.',
    modal_oa_success_second_paragraph:
      "Puoi consultare l'andamento del tuo sinistro a partire dai prossimi giorni accedendo all'apposita sezione sinistri dell'app.",
    modal_request:
      'Proseguendo chiederai alla tua Agenzia di elaborare la proposta di rinnovo della tua polizza. Il premio di rinnovo sarà disponibile nella tua Area Riservata non appena l’Agenzia avrà completato l’elaborazione: troverai un pulsante “Scopri Rinnovo” che ti porterà alle istruzioni per effettuare il pagamento. **Ti chiediamo di non effettuare alcun pagamento fino a quel momento: il premio che visualizzi ora è il premio lordo annuo della polizza in corso e non il premio di rinnovo.**',
    noMoreChangesAfterUpdate:
      'Non potrai richiedere altre modifiche dei tuoi dati anagrafici a\nmodifica effettuata.',
    ok_understood: 'Ok, capito',
    ourOperatorWillTakeCharge: 'Il nostro operatore la prenderà in carico nei prossimi giorni.',
    payments_not_available: 'Non sono presenti pagamenti',
    policyPrizeMayChange:
      'Ti ricordiamo che alcune modifiche apportate ai dati potrebbero cambiare il premio relativo alle tue polizze.',
    successfullySentRequest: 'Richiesta inviata correttamente',
    thanks: 'Grazie',
    under18_message1:
      'Il codice fiscale inserito appartiene ad un minorenne. Sei il tutore legale di un minorenne? Per proseguire contatta ',
    under18_message2:
      ' e conferma di essere il tutore legale del minorenne, indicando il tuo codice fiscale, il codice fiscale del minore da registrare ed il numero di polizza per la quale si richiede la registrazione all’Area Riservata. Una volta evasa la tua richiesta ti invieremo la conferma per poter procedere alla registrazione.',
    youWillReceiveAnEmailSoon:
      'Riceverai nel più breve tempo possibile una e-mail a conferma della avvenuta variazione.',
  },
  morning: 'Mattino',
  no: 'No',
  no_connection: 'Connessione assente',
  notifications: {
    noNotifications: 'Non ci sono notifiche per te',
    notificationDetail: 'Dettaglio notifica',
    title: 'Notifiche',
    updatedAt: 'Aggiornate al {{date}}',
  },
  pickDate: 'Seleziona data',
  prototipe: {
    the_user_will_be_able_to_evaluate_app: "L'utente potrà valutare l'applicazione.",
    the_user_will_be_redirected_to_chat_service: "L'utente sarà reindirizzato al servizio di chat.",
    the_user_will_be_redirected_to_site_of: "L'utente sarà reindirizzato sul sito di ",
  },
  searchBar: {
    search_agency: 'Cerca agenzia',
    search_cartool: 'Cerca carrozzeria',
    search_foreign_country: 'Cerca nazione estera',
    search_place: 'Cerca luogo',
  },
  timeSlot: 'Fascia oraria',
  typeOfInfo: 'Tipo di informazioni',
  typeOfRequest: 'Tipo di richiesta',
  wellness: {
    acceptPrivacyHealth:
      'Acconsento a tutte le modalità di trattamento dei dati personali per le finalità e con le modalità descritte nel regolamento',
    acceptPrivacyHealthFirstPiece:
      'Acconsento a tutte le modalità di trattamento dei dati personali per le finalità e con le modalità descritte nel',
    achievementAchieve: 'Hai raggiunto il tuo obiettivo!',
    activateService: 'Attiva il servizio',
    activateServiceOnSupportedDevice: 'Attiva il servizio su uno smartphone',
    appInstalled: 'App installata',
    downloadFit: 'Scarica Health Connect',
    have_to_register: 'Non sei registrato',
    healthRule: ' regolamento',
    lusenta_wellness: 'Wellness Lusenta',
    movePoints: 'Punti movimento',
    pointPrivacyHealthFour:
      "I dati raccolti saranno utilizzati soltanto ai fini previsti dal Regolamento dell'iniziativa.",
    pointPrivacyHealthOne:
      'Attivando il servizio ci dai il consenso alla raccolta dei tuoi dati di movimento',
    pointPrivacyHealthThree:
      'Ogni "Step" ti avvicina allo sconto al rinnovo. 30 minuti di esercizio fisico (Corsa, camminata veloce, scale e altro) o 7000 passi equivalgono a 500 Steps!',
    pointPrivacyHealthTwo:
      'Assicurati di aver installato sul tuo device l’app di raccolta dati Salute (Health Connect per Android, Samsung Health o Salute per iOS)',
    remainedPoints: 'Punti mancanti per il tuo sconto',
    seamsFitNotInstalled:
      'Sembra tu non abbia Health Connect installato o aggiornato. Per tracciare i dati di movimento, scaricalo dal Play Store!',
    title: 'Velmora Wellness',
    wellnessNotActiveInfo:
      'Il programma ti dà diritto a uno **sconto**\nal rinnovo sulla base della tua attività fisica!\nPresta il consenso e raccogli tanti **Steps**! ',
  },
  year: 'Anno',
  yes: 'Si',
} as const;
