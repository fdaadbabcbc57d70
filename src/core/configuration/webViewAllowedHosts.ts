/**
 * Hosts whose pages may open in the in-app web view, besides those in the build configuration. These are
 * placeholders: set the real ones here, in lower case.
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
