export const itLoyalties = {
  catalog_points: 'Punti catalogo',
  collect_prize: 'Ritira il tuo premio',
  contest_end: 'Il concorso si chiuderà il',
  downloadError: 'Si è verificato un errore durante il download del file.',
  fileNotSupported: 'Tipo di file non supportato, assicurati che sia in formato JPG, PNG, EML o PDF',
  genericError: 'Si è verificato un errore. Riprova più tardi',
  instant_win: 'Instant Win',
  loyalty_animation_login_description:
    'Rendi più smart la tua vita! Grazie per aver effettuato il login.\n**Hai ottenuto 5 punti da utilizzare nel programma Corvena 5093 Per Te!**\nIl tuo saldo punti sarà aggiornato a partire da domani.',
  mailDescription:
    'Riceverai per email il riepilogo della tua polizza e le istruzioni per procedere con il bonifico. È consigliabile effettuare il pagamento almeno 5 giorni prima della decorrenza della tua polizza.',
  mailDescriptionWarning:
    "ATTENZIONE: la copertura non sarà attivata fino all'avvenuta registrazione del pagamento.",
  mailDescriptionWarning259:
    'ATTENZIONE: La copertura viene attivata nel momento in cui avviene il pagamento del premio.',
  mailDescriptionZero: 'Riceverai per email il riepilogo della tua polizza e le istruzioni per procedere.',
  maxFileUploadExceeded: "L'allegato supera i 10 MB",
  missing_points_prize: 'Punti mancanti per il prossimo premio:',
  need_to_update_cta_label: 'Clicca qui per aggiornare',
  need_to_update_description:
    "Per poter utilizzare l'app è necessario effettuare l'aggiornamento all'ultima versione.",
  next_contest: 'Prossimo concorso:',
  no_access_to_app:
    'Stiamo effettuando una manutenzione straordinaria sui nostri sistemi e al momento non è possibile accedere.\nCi scusiamo per il disagio.',
  play_now: 'Gioca ora',
  points: 'punti',
  remote_config_unavailable:
    'Il servizio è momentaneamente disabilitato per una manutenzione straordinaria.\nCi scusiamo per il disagio.',
  service_request_in_progress: 'Hai già effettuato una richiesta di tipo {service_type}.',
  service_request_in_progress_agency: 'Ricorda che in caso di necessità puoi contattare la tua Agenzia.',
  sessionExpired: 'La sessione è scaduta, si prega di rieffettuare il login.',
  warning: 'Attenzione',
  you_accumulated: 'Hai accumulato:',
} as const;
