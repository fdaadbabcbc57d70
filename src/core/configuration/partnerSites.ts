/**
 * Sites of partners that serve the customers of both companies. These are placeholders: set the real ones
 * here.
 */
export const partnerSites = {
  previnet: 'https://previnet.example/area-riservata',

  /** Explains the value of the members' vouchers. */
  vouchers: 'https://www.corvena.example/voucher',

  /** Repair shops for car glass. */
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

  /** App for video consultations with doctors. */
  videoConsultation: {
    ios: 'https://apps.apple.com/it/app/videoconsulto/id0000000021',
    android: 'https://play.google.com/store/apps/details?id=example.videoconsulto',
  },

  /** Health Connect, which stores the steps of Android phones. From Android 14 on, it is part of the system. */
  healthStore: 'https://play.google.com/store/apps/details?id=com.google.android.apps.healthdata',

  /** Rules of the programme that rewards walking. */
  wellness: {
    corvena: 'https://www.corvena.example/wellness',
    lusenta: 'https://www.lusenta.example/wellness',
  },

  /** Apps for the black boxes in cars, by provider. */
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
