/**
 * Whose pages may open inside the app, beside the sites that the build names itself. Made-up values: set the
 * real ones here, in lower case.
 */
export const webViewAllowedHosts: readonly string[] = [
  'corvena.example',
  'lusenta.example',
  'identity.example',
  'ondavia.example',
  'telemedicine.example',
  'health-network.example',
  'loyalty.example',
  'cookie-consent.example',
  'advertising.example',
  'static-resources.example',
  'partner-one.example',
  'partner-two.example',
  'partner-three.example',
];
