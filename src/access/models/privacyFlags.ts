/** Privacy consents of the customer: "1" is given, "0" is denied. */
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
