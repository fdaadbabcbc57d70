export const itTooltips = {
  testTip: 'This is a tip used to test functionality',
  tooltip_home_accident_open_learn_accidents_description:
    "Sull'app di {{company}} tutti i tuoi sinistri sono sempre consultabili.",
  tooltip_home_accident_open_learn_accidents_title: 'Stai cercando i tuoi sinistri?',
  tooltip_home_accident_open_learn_menu_description:
    'Clicca su Menu per vedere lo stato del tuo sinistro oppure clicca fuori per chiudere.',
  tooltip_home_accident_open_learn_menu_title: 'Serve assistenza per il tuo sinistro?',
  tooltip_home_tutorial_header_description:
    'Questa è la home, qui troverai tutte le tue **polizze**, oltre a **notifiche** e **aggiornamenti** se presenti.',
  tooltip_home_tutorial_header_title: 'Benvenuto nell’app di {{company}}',
  tooltip_home_tutorial_loyalty_description: 'Scopri i tuoi punti e partecipa ai nostri Instant Win',
  tooltip_home_tutorial_loyalty_title: 'Corvena 5093 Per Te',
  tooltip_home_tutorial_menu_description:
    'Oltre che nel dettaglio delle tue polizze, trovi i tuoi **sinistri** raggruppati nel menu.',
  tooltip_home_tutorial_menu_title: 'Storico delle tue polizze',
  tooltip_home_tutorial_service_description:
    'Servizi di **assistenza**, apertura di un **sinistro** e molti altri. Una raccolta completa per ogni tua esigenza.',
  tooltip_home_tutorial_service_title: 'Tutti i servizi in un unico posto',
  tooltip_insurance_car_learn_button_description:
    "Con l'App di {{company}} puoi richiedere il carroattrezzi facilmente e velocemente",
  tooltip_insurance_car_learn_button_title: 'Auto in panne?',
  tooltip_insurance_car_learn_footer_description:
    'Clicca su Gestisci la tua polizza per effettuare la richiesta oppure clicca fuori per chiudere.',
  tooltip_insurance_car_learn_footer_title: 'Hai bisogno di un carroattrezzi?',
  tooltip_insurance_health_learn_button_description:
    "Con l'App di {{company}} puoi prenotare facilmente la tua prestazione sanitaria.",
  tooltip_insurance_health_learn_button_title: 'Devi fare una visita medica?',
  tooltip_insurance_health_learn_footer_description:
    'Clicca su Gestisci la tua polizza per effettuare la prenotazione oppure clicca fuori per chiudere.',
  tooltip_insurance_health_learn_footer_title: 'Devi prenotare una prestazione medica?',
  tooltip_insurance_home_learn_button_description:
    'Clicca qui per iniziare la prenotazione oppure clicca fuori per chiudere.',
  tooltip_insurance_home_learn_button_title: 'Richiedi ora assistenza!',
  tooltip_insurance_home_learn_footer_description:
    'Clicca su Gestisci la tua polizza per effettuare la richiesta oppure clicca fuori per chiudere.',
  tooltip_insurance_home_learn_footer_title: 'Hai bisogno di assistenza per la tua casa?',
  tooltip_insurance_iorp_questionnaire_alert_title:
    'Vuoi valutare la coerenza delle tue scelte di investimento compilando la sezione sulla congruità della scelta previdenziale del ‘Questionario di autovalutazione’? Rispondi alle domande',
  tooltip_insurance_tutorial_card_description:
    'Quando la polizza sarà in **scadenza**, visualizzerai qui le possibilità di rinnovo.',
  tooltip_insurance_tutorial_card_title: 'Scadenze e rinnovi',
  tooltip_insurance_tutorial_footer_description:
    'Puoi fare **richieste** specifiche o usufruire di tutti i **servizi** disponibili per la tua polizza.',
  tooltip_insurance_tutorial_footer_title: 'Gestisci la tua polizza',
  tooltip_insurance_tutorial_header_description:
    'Oltre a verificare lo stato della tua polizza, puoi anche **personalizzarne il nome;** in questo modo sarà più facile riconoscerla.',
  tooltip_insurance_tutorial_header_title: 'La tua polizza',
} as const;
