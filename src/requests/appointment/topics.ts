/** What a customer who wants to be called back can ask about. */
export const UserRequestInformation = {
  insurance: 'Polizze',
  accident: 'Sinistri',
  privateArea: 'Area Riservata',
  caring: 'Iniziative di Caring',
} as const;
