/** The customer's consents, "1" given and "0" denied. */
export const Flags = {
  FlagPrivacyComunicazioniCompagniaDigitale: 'FlagPrivacyComunicazioniCompagniaDigitale',
  FlagPrivacyComunicazioniCompagniaOrdinario: 'FlagPrivacyComunicazioniCompagniaOrdinario',
  FlagPrivacyComunicazioniConcorsiDigitale: 'FlagPrivacyComunicazioniConcorsiDigitale',
  FlagPrivacyComunicazioniConcorsiOrdinario: 'FlagPrivacyComunicazioniConcorsiOrdinario',
  FlagPrivacyComunicazioniGruppoDigitale: 'FlagPrivacyComunicazioniGruppoDigitale',
  FlagPrivacyComunicazioniGruppoOrdinario: 'FlagPrivacyComunicazioniGruppoOrdinario',
  FlagPrivacyComunicazioniPartnerDigitale: 'FlagPrivacyComunicazioniPartnerDigitale',
  FlagPrivacyComunicazioniPartnerOrdinario: 'FlagPrivacyComunicazioniPartnerOrdinario',
  FlagPrivacyComunicazioniTerziDigitale: 'FlagPrivacyComunicazioniTerziDigitale',
  FlagPrivacyComunicazioniTerziOrdinario: 'FlagPrivacyComunicazioniTerziOrdinario',
  FlagPrivacyDatiPersonali: 'FlagPrivacyDatiPersonali',
  FlagPrivacyserviziOnline: 'FlagPrivacyserviziOnline',
} as const;

export type PrivacyFlag = keyof typeof Flags;
export type PrivacyFlags = Partial<Record<PrivacyFlag, string>>;
