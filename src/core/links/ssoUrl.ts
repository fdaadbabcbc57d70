import { Environment, getInitialConfiguration } from '../configuration/native';
import { partnerSites } from '../configuration/partnerSites';

interface Partner {
  partnerId: string;
  federationId: string;
}

export const forEnvironment = <Sites extends { production: unknown; test: unknown }>({
  production,
  test,
}: Sites): Sites['production' | 'test'] =>
  getInitialConfiguration().environment === Environment.prod ? production : test;

export const getIdentityHost = () => forEnvironment(partnerSites.identityHosts);

/** The identity provider signs the customer on and redirects to `page`, which must not be encoded. */
export const getSsoUrl = ({ partnerId, federationId }: Partner, page: string, nameFormat = '') =>
  `https://${getIdentityHost()}/saml/sps/saml20ip/saml20/logininitial?RequestBinding=HTTPPost` +
  `&PartnerId=${partnerId}${nameFormat}&VirtualId=${federationId}&Target=${page}`;

/** Formats the identity provider's session cookies for a header. */
export const joinCookies = (cookies: Record<string, unknown> = {}) =>
  Object.entries(cookies)
    .map(([name, value]) => `${name}=${value};`)
    .join('');
