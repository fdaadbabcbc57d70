import { Environment, getInitialConfiguration } from '../configuration/native';
import { partnerSites } from '../configuration/partnerSites';

interface Partner {
  partnerId: string;
  federationId: string;
}

/** Partners have one site for customers, and one for tests. */
export const forEnvironment = <Sites extends { production: unknown; test: unknown }>({
  production,
  test,
}: Sites): Sites['production' | 'test'] =>
  getInitialConfiguration().environment === Environment.prod ? production : test;

export const getIdentityHost = () => forEnvironment(partnerSites.identityHosts);

/** Where the identity provider signs the customer on to a partner. The page's address goes on as it is. */
export const getSsoUrl = ({ partnerId, federationId }: Partner, page: string, nameFormat = '') =>
  `https://${getIdentityHost()}/saml/sps/saml20ip/saml20/logininitial?RequestBinding=HTTPPost` +
  `&PartnerId=${partnerId}${nameFormat}&VirtualId=${federationId}&Target=${page}`;

/** What the identity provider knows the customer by. */
export const joinCookies = (cookies: Record<string, unknown> = {}) =>
  Object.entries(cookies)
    .map(([name, value]) => `${name}=${value};`)
    .join('');
