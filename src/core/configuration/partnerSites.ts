/** Where partners serve the customers of both companies. Made-up values: set the real ones here. */
export const partnerSites = {
  previnet: 'https://previnet.example/area-riservata',

  /** Explains what the vouchers of members are worth. */
  vouchers: 'https://www.corvena.example/voucher',

  /** They repair the glass of cars. */
  repairChains: {
    carglass: 'https://www.carglass.example',
    doctorglass: 'https://www.doctorglass.example',
    glassdrive: 'https://www.glassdrive.example',
    vetrocar: 'https://www.vetrocar.example',
  },

  /** The identity provider signs the customer on to the pages of the three partners that follow. */
  identityHosts: { production: 'tenant.identity.example', test: 'tenant-test.identity.example' },

  assistance: {
    production: {
      partnerId: 'https://www.ondavia.example/saml/metadata',
      federationId: 'assistance-production',
      webHost: 'www.ondavia.example',
    },
    test: {
      partnerId: 'https://test.ondavia.example/saml/metadata',
      federationId: 'assistance-test',
      webHost: 'test.ondavia.example',
    },
  },

  telemedicine: {
    production: {
      partnerId: 'https://www.telemedicine.example/saml/metadata',
      federationId: '00000000000000a1',
      page: 'https://www.telemedicine.example/appcall/view/',
    },
    test: {
      partnerId: 'https://test.telemedicine.example/saml/metadata',
      federationId: '00000000000000a2',
      page: 'https://test.telemedicine.example/appcall/view/',
    },
  },

  healthNetwork: {
    production: {
      partnerId: 'https://www.health-network.example/saml/metadata',
      federationId: '00000000000000b1',
      page: 'https://www.health-network.example/iniziative?',
    },
    test: {
      partnerId: 'https://test.health-network.example/saml/metadata',
      federationId: '00000000000000b2',
      page: 'https://test.health-network.example/iniziative?',
    },
  },

  /** The app in which doctors are seen by video. */
  videoConsultation: {
    ios: 'https://apps.apple.com/it/app/videoconsulto/id0000000021',
    android: 'https://play.google.com/store/apps/details?id=example.videoconsulto',
  },

  /** Keeps the steps on Android phones. */
  healthStore: 'https://play.google.com/store/apps/details?id=example.salute',

  /** The rules of the programme that rewards walking. */
  wellness: {
    corvena: 'https://www.corvena.example/wellness',
    lusenta: 'https://www.lusenta.example/wellness',
  },

  /** The apps of those who run the boxes in cars. */
  blackBoxes: {
    corvena: {
      octo: {
        ios: 'https://apps.apple.com/it/app/octo-corvena/id0000000011',
        android: 'https://play.google.com/store/apps/details?id=example.octo.corvena',
      },
      viasat: {
        ios: 'https://apps.apple.com/it/app/viasat-corvena/id0000000012',
        android: 'https://play.google.com/store/apps/details?id=example.viasat.corvena',
      },
    },
    lusenta: {
      octo: {
        ios: 'https://apps.apple.com/it/app/octo-lusenta/id0000000013',
        android: 'https://play.google.com/store/apps/details?id=example.octo.lusenta',
      },
      viasat: {
        ios: 'https://apps.apple.com/it/app/viasat-lusenta/id0000000014',
        android: 'https://play.google.com/store/apps/details?id=example.viasat.lusenta',
      },
    },
  },
} as const;
