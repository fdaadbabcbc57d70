/** Names under which the backend knows the requests to the agency. */
export const REQUEST_RESPONSE: Partial<Record<RequestType, string>> = {
  open_accident_other: 'ALTRE_RICHIESTE',
  other_request: 'ALTRE_RICHIESTE',
  closeout_accident: 'LIQUIDAZIONE_DEL_SINISTRO',
  edit_personal_data: 'MODIFICA_DATI_PERSONALI',
  request_reactivation_warranty: 'RICHIESTA_RIATTIVAZIONE_SOSPENSIONE_GARANZIA',
  request_redemption: 'RICHIESTA_RISCATTO',
  request_suspension_warranty: 'RICHIESTA_SOSPENSIONE_GARANZIA',
  addition_payment: 'VERSAMENTO_AGGIUNTIVO',
  edit_contact_data: 'MODIFICA_DATI_PERSONALI',
};

/** Titles shown to the customer, also of requests that the agency doesn't handle. */
export const REQUEST_MAP = {
  open_accident_other: 'Altre richieste',
  other_request: 'Altre richieste',
  closeout_accident: 'Liquidazione del sinistro',
  edit_personal_data: 'Modifica dati anagrafici',
  request_reactivation_warranty: 'Richiesta riattivazione sospensione garanzia',
  request_redemption: 'Richiesta riscatto',
  request_suspension_warranty: 'Richiesta sospensione garanzia',
  addition_payment: 'Versamento aggiuntivo',
  delete_account: 'Cancella account',
  consult_requests: 'Consulta richieste',
  request_information: 'Richiesta informazioni',
  complaint: 'Reclamo',
  edit_contact_data: 'Modifica dati di contatto',
} as const;

export type RequestType = keyof typeof REQUEST_MAP;

/** Titles of the policy changes that employees of the companies can request. */
export const EMPLOYEE_REQUEST_MAP = {
  additionalPayment: 'Versamento aggiuntivo',
  cancellation: 'Annulla polizza',
  reactivation: 'Riattivazione',
  redemption: 'Riscatto',
  suspension: 'Sospensione',
  update_change_vehicle: 'Cambio veicolo',
  update_guarantees: 'Modifica garanzie',
  update_change_location: 'Modifica ubicazione del bene',
  variation: 'Modifica coordinate bancarie',
  adherence: 'Adesione metodo di pagamento',
  changePayee: 'Modifica Beneficiario',
} as const;

export type EmployeeRequestType = keyof typeof EMPLOYEE_REQUEST_MAP;
