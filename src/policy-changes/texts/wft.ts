import { companyData } from '@/core/configuration/companyData';

const { corvena, lusenta } = companyData;

const transferTo = ({ iban, legalName }: { iban: string; legalName: string }) =>
  `Bonifico Bancario\n**IBAN** - ${iban}\n**BENEFICIARIO** - ${legalName}\n**CAUSALE** - Numero di polizza - Versamento aggiuntivo`;

const payAfterConfirmation =
  "Il versamento del premio aggiuntivo dovrà essere effettuato soltanto dopo aver ricevuto conferma da parte dell'Agenzia";

const corvenaAsCreditor = [
  `**Ragione Sociale del Creditore**: ${corvena.legalName.toUpperCase()}`,
  `**Codice Identificativo del Creditore (Creditor Identifier)**: ${corvena.creditorIdentifier}`,
  '**Sede Legale**',
  `**Via/C.so/P.zza/Largo**: ${corvena.seat.street}`,
  `**N°**: ${corvena.seat.number}`,
  `**CAP**: ${corvena.seat.postCode}`,
  `**Località**: ${corvena.seat.city}`,
  `**Provincia**: ${corvena.seat.province}`,
  `**Paese**: ${corvena.seat.country}`,
].join('\n');

export const itWft = {
  additional_payment_employee_attachment_info:
    'Allega un documento d’identità del titolare del conto corrente solo se è diverso dal contraente',
  additional_payment_employee_download_questionnaire_label: 'Scarica questionario IBIPS',
  additional_payment_employee_funds_origin_label: 'Origine dei fondi',
  additional_payment_employee_job_detail_label: 'Dettaglio attività lavorativa',
  additional_payment_employee_job_label: 'Attività lavorativa',
  additional_payment_employee_message_placeholder_label: 'Scrivi qui il tuo messaggio (Facoltativo)',
  additional_payment_employee_payment_amount_label: 'Importo versamento',
  additional_payment_employee_upload_questionnaire_label: 'Carica questionario IBIPS',
  additional_payment_employee_warning_description_259: `${payAfterConfirmation}\n\n${transferTo(corvena)}`,
  additional_payment_employee_warning_description_905: `${payAfterConfirmation}\n\n${transferTo(lusenta)}`,
  additional_payment_employee_warning_note:
    "Indica sempre in causale il numero della polizza per la quale stai effettuando Il versamento\n\nIl Versamento Aggiuntivo è subordinato alla sottoscrizione della documentazione che sarà inviata dall'agenzia.",
  additional_payment_employee_warning_title: 'Modalità di pagamento in caso di versamento aggiuntivo',
  cancellation_attachment_demolition: 'Allega PRA',
  cancellation_attachment_sell: 'Allega atto notarile',
  cancellation_attachment_theft: 'Allega denuncia',
  cancellation_home_attachment_title: 'Allega documento di svincolo',
  cancellation_home_hasConstraints_checkbox_title: "Vincoli sull'immobile",
  cancellation_home_selectedDate_input_title: 'Data Effetto',
  cancellation_home_send_request_info_title: 'Rimborso del premio pagato e non goduto al netto delle imposte',
  cancellation_home_title: 'Annulla polizza',
  cancellation_home_type_input_title: 'Operazione',
  cancellation_title: 'Annulla polizza',
  change_payee_download_button_title: 'Scarica modulo da compilare',
  change_payee_fiscalCodeOrPIva_input_title: 'Codice Fiscale oppure P. Iva',
  change_payee_info_label: 'Deve intendersi annullata qualsiasi precedente attribuzione beneficiaria.',
  change_payee_is_exposed_input_title: 'Persona esposta politicamente',
  change_payee_message_input_title: 'Scrivi il tuo messaggio (Facoltativo)',
  change_payee_message_relationship_input_title: 'Specificare relazione tra contraente e beneficiario',
  change_payee_name_input_title: 'Cognome e Nome oppure Denominazione Sociale',
  change_payee_relationship_type_input_title: 'Relazione tra Contraente e Beneficiario',
  change_payee_type_input_title: 'Beneficiario caso morte',
  change_payee_upload_button_title: 'Carica modulo compilato',
  change_payment_method_bank_account_owner_input_placeholder: 'Indicare cognome e nome',
  change_payment_method_bank_account_owner_input_title: 'Titolare o primo intestatario del conto corrente',
  change_payment_method_bank_input_title: 'Banca',
  change_payment_method_iban_input_title: 'IBAN',
  change_payment_method_is_iban_owner_input_title:
    'Dichiaro di essere titolare o primo intestatario del conto corrente su cui attivare il rid',
  change_payment_method_message_input_title:
    'Inserisci nel campo note la tua richiesta, indicando: Cognome e Nome del titolare o primo intestatario, Banca e IBAN',
  change_payment_method_warning_description: corvenaAsCreditor,
  change_payment_method_warning_note_adherence:
    'Se il titolare o il primo intestatario del conto corrente è diverso dal contraente, l’adesione è subordinata alla sottoscrizione della documentazione che sarà inviata dall’agenzia.',
  change_payment_method_warning_note_variation:
    'Se il titolare o il primo intestatario del conto corrente è diverso dal contraente, l’adesione è subordinata alla sottoscrizione della documentazione che sarà inviata dall’agenzia.',
  choose_other_request_first_choice: 'Variazione premio ricorrente',
  choose_other_request_fourth_choice: 'Modifica coordinate bancarie (per pagamenti SSD o RID già attivati)',
  choose_other_request_second_choice: 'Modifica beneficiario',
  choose_other_request_third_choice: 'Adesione metodo pagamento tramite SDD o RID',
  choose_other_request_title: 'Seleziona una richiesta',
  recurring_premium_variation_fraction_input_title: 'Frazionamento',
  recurring_premium_variation_message_input_title: 'Scrivi qui il tuo messaggio facoltativo',
  recurring_premium_variation_premium_input_title: 'Nuovo premio per frazionamento',
  recurring_premium_variation_suspend_payment_checkbox_title: 'Sospendi pagamento',
  recurring_premium_variation_variation_date_calendar_title: 'Data effetto variazione',
  recurring_premium_variation_warning_description: transferTo(corvena),
  recurring_premium_variation_warning_note:
    'Indicare sempre in causale il numero della polizza per la quale stai effettuando Il versamento',
  recurring_premium_variation_warning_title:
    'Il versamento del nuovo premio dovrà essere effettuato soltanto dopo aver ricevuto conferma da parte dell’Agenzia.',
  redemption_employee_iban_info_label:
    "Inserire l'IBAN di un conto corrente intestato o cointestato al contraente",
  redemption_employee_job_detail_label: 'Dettaglio attività lavorativa',
  redemption_employee_job_label: 'Attività lavorativa',
  redemption_employee_message_placeholder_label: 'Scrivi qui il tuo messaggio (Facoltativo)',
  redemption_employee_payment_amount_label: 'Importo al lordo delle imposte',
  redemption_employee_redemption_typology_label: 'Tipologia di riscatto',
  redemption_employee_title: 'Richiesta di riscatto',
  redemption_employee_warning_description_label:
    'Il pagamento del riscatto richiesto, al netto delle imposte dovute sarà predisposto tramite bonifico bancario all’IBAN indicato',
  redemption_employee_warning_note_label:
    "La richiesta di Riscatto è subordinata alla sottoscrizione della documentazione che sarà inviata dall'agenzia.",
  summary_title: 'La tua richiesta di',
  suspension_or_reactivation_reactivation_info_label:
    "La sospensione avrà effetto dalle ore 24 del giorno selezionato e subordinata alla sottoscrizione della documentazione che sarà inviata dall'agenzia.",
  suspension_or_reactivation_reactivation_title: 'Sospensione',
  suspension_or_reactivation_reminder_description:
    'Gentile cliente,\n\nLa informiamo che la sua polizza Auto {{insuranceNumber}} (targa {{plate}}) prevede una data di scadenza della SOSPENSIONE il {{suspensionDate}}. In assenza di riattivazione, il contratto si intenderà cessato dal giorno della sospensione e il premio non goduto resterà acquisito da Corvena, salvo quanto indicato di seguito.\n\nIl Contraente può chiedere la riattivazione fino alla data di scadenza della sospensione. La riattivazione proroga il contratto mediante la sostituzione della polizza.\n\nLa riattivazione può riguardare lo stesso veicolo oppure, se il proprietario non cambia, un altro veicolo, purché quello sospeso sia stato venduto o consegnato in conto vendita, demolito, esportato definitivamente o cessato definitivamente dalla circolazione ai sensi dell’Art. 103 del Codice della Strada.\nL’Agenzia di Direzione rimane a disposizione per ulteriori informazioni.\nCordiali saluti',
  suspension_or_reactivation_reminder_title: 'Scadenza sospensione',
  suspension_or_reactivation_selected_date_title: 'Seleziona data',
  suspension_or_reactivation_suspension_info_label:
    "La riattivazione è subordinata alla sottoscrizione della documentazione che sarà inviata dall'agenzia.",
  suspension_or_reactivation_suspension_title: 'Riattivazione',
  tickets_archive_adherence_typology_label: 'Richiesta Adesione',
  tickets_archive_recurring_typology_label: 'Richiesta Variazione',
  update_insurance_generic_attachments_title:
    'Inserisci foto di tutti i lati della macchina compreso il tetto',
  update_insurance_home_addAttachment_title: 'Allega carta identita del contraente (Facoltativo)',
  update_insurance_home_address_title: 'Indirizzo immobile',
  update_insurance_home_buildDate_title: 'Anno di costruzione',
  update_insurance_home_cap_title: 'CAP immobile',
  update_insurance_home_causals_title: 'Seleziona le causali del danno',
  update_insurance_home_city_title: 'Città immobile',
  update_insurance_home_coOwnerType_title: 'Tipo di comproprietario',
  update_insurance_home_commercialValue_placeholder: 'Prezzo di acquisto indicativo',
  update_insurance_home_commercialValue_title: 'Valore commerciale in euro del bene da assicurare',
  update_insurance_home_cristalContentValue_placeholder: 'Per la eventuale garanzia cristalli',
  update_insurance_home_cristalContentValue_title: 'Valore cristalli',
  update_insurance_home_download_questionnaire_title: 'Scarica il questionario',
  update_insurance_home_fireGuaranteeDetail_title: 'Seleziona il tipo di danno',
  update_insurance_home_guaranteeContentValue_placeholder: 'Per la eventuale garanzia scippo',
  update_insurance_home_guaranteeContentValue_title: 'Valore da assicurare',
  update_insurance_home_guarantees_title: 'Seleziona le garanzie',
  update_insurance_home_info_box_description:
    'Il massimale è la somma massima pagabile da Corvena come risarcimento per le garanzie Responsabilità Civile verso Terzi e tutela legale.\nIl massimale utilizzato più frequentemente è pari a € 1.000.000; nella Tutela Legale il massimale utilizzato più frequentemente è pari a € 15.000',
  update_insurance_home_info_box_title:
    'MASSIMALI PER LE GARANZIE DI RESPONSABILITÀ CIVILE VERSO TERZI E TUTELA LEGALE',
  update_insurance_home_isCoOwned_title: 'È un immobile in comproprietà?',
  update_insurance_home_legalTutelageCoverageMaximal_title: 'Massimale tutela legale',
  update_insurance_home_locationPlan_title: 'Piano di ubicazione del bene',
  update_insurance_home_mq_title: 'Superficie catastale in MQ',
  update_insurance_home_otherCausalDetail_title: 'Specifica il tipo di copertura che vorresti',
  update_insurance_home_otherCoOwnerType_title: 'Specifica il tipo di comproprietario',
  update_insurance_home_propertyType_title: 'Tipo di proprietà',
  update_insurance_home_rcCoverageMaximal_title: 'Massimale responsabilità civile verso terzi',
  update_insurance_home_reconstructionValue_info_label:
    'Insere valore di ricostruzione a nuovo considerando il costo del mattone medio circa € 1.700 euro al mq; un importo indicativo può essere calcolato moltiplicando il valore medio di € 1.700 al mq per i metri quadrati catastali',
  update_insurance_home_reconstructionValue_title: 'Valore di ricostruzione del bene',
  update_insurance_home_theftContentValue_placeholder: 'Per la eventuale garanzia furto',
  update_insurance_home_theftContentValue_title: 'Valore dei beni asportabili in caso di furto',
  update_insurance_home_totalContentValue_placeholder: 'Per la eventuale garanzia incendio',
  update_insurance_home_totalContentValue_title: 'Valore complessivo del contentuo',
  update_insurance_home_type_title: 'Tipologia di modifica',
  update_insurance_home_upload_questionnaire_title: 'Carica il questionario',
  update_insurance_insured_driver_license_attachment_title: 'Allega patente del contraente',
  update_insurance_insured_identity_attachment_title: 'Allega documento identità del contraente',
  update_insurance_is_change_vehicle_with_guarantees_too: 'Vuoi modificare le garanzie?',
  update_insurance_is_owner_different_than_insured_title: 'Proprietario diverso da contraente',
  update_insurance_model_title: 'Modello',
  update_insurance_motivation_title: 'Motivazione',
  update_insurance_outfitting_title: 'Allestimento',
  update_insurance_owner_driver_license_attachment_title: 'Allega patente del proprietario',
  update_insurance_owner_fiscal_code_title: 'Codice Fiscale proprietario',
  update_insurance_owner_name_title: 'Nome proprietario',
  update_insurance_owner_surname_title: 'Cognome proprietario',
  update_insurance_remove_guarantees_info_label: 'Rimozione garanzie ammessa solo in caso di rinnovo',
  update_insurance_selected_guarantees_title: 'Seleziona le garanzie',
  update_insurance_title: 'Modifica Polizza',
  update_insurance_type_input_title: 'Tipologia modifica',
  update_insurance_update_guarantees_info_label:
    'La modifica delle garanzie comporta l’applicazione della tariffa corrente.',
  update_insurance_update_guarantees_type_title: 'Tipo di operazione',
  update_insurance_value_title: 'Valore',
} as const;
