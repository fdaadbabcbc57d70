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

  /** The identity provider signs the customer on to the pages of the assistance firm. */
  assistance: {
    production: {
      identityHost: 'tenant.identity.example',
      partnerId: 'https://www.ondavia.example/saml/metadata',
      federationId: 'assistance-production',
      webHost: 'www.ondavia.example',
    },
    test: {
      identityHost: 'tenant-test.identity.example',
      partnerId: 'https://test.ondavia.example/saml/metadata',
      federationId: 'assistance-test',
      webHost: 'test.ondavia.example',
    },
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
