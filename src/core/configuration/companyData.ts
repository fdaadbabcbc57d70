/** Texts, phone numbers and addresses of each company. These are placeholders: set the real ones here. */
export const companyData = {
  corvena: {
    name: 'Corvena',
    legalName: 'Corvena Mutua',
    iban: 'IT00C0000000000000000000000',
    creditorIdentifier: 'IT00ZZZ0000000000000001',
    seat: {
      street: 'Via di Prova',
      number: '1',
      postCode: '00100',
      city: 'Roma',
      province: 'RM',
      country: 'Italia',
    },
    supportEmail: 'servizio.clienti@corvena.example',
    supportPhone: '+39 800 000 001',
    /** For help after any kind of accident. */
    accidentPhone: '+39 800 000 021',
    /** For help after a fire or a flood at home. */
    fireAndWaterPhone: '+39 800 000 011',
    appStorePage: 'https://apps.apple.com/it/app/corvena/id0000000001',
    playStorePackage: 'example.corvena.app',
    /** Shared by both companies. */
    privacyNotice: 'https://www.corvena.example/informativa-privacy.pdf',
    privacyPolicy: 'https://www.corvena.example/privacy-policy',
    electronicDocumentsNotice: 'https://www.corvena.example/informativa-documenti-elettronici.pdf',
    /** Instructions after a car accident, shared by both companies. */
    carClaimsPage: 'https://www.corvena.example/in-caso-di-sinistro/sinistro-auto-veicoli',
  },
  lusenta: {
    name: 'Lusenta',
    legalName: 'Lusenta Assicurazioni',
    iban: 'IT00L0000000000000000000000',
    bank: 'Banca di Prova, Via di Prova 3, 00100 Roma',
    supportEmail: 'servizio.clienti@lusenta.example',
    supportPhone: '+39 800 000 003',
    accidentPhone: '+39 800 000 023',
    fireAndWaterPhone: '+39 800 000 013',
    appStorePage: 'https://apps.apple.com/it/app/lusenta/id0000000003',
    playStorePackage: 'example.lusenta.app',
  },
} as const;
