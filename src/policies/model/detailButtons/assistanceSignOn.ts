import { Environment, getInitialConfiguration } from '@/core/configuration/native';
import { partnerSites } from '@/core/configuration/partnerSites';

const { production, test } = partnerSites.assistance;

/** Whatever host the address names, the customer is signed on to the assistance firm's. */
const moveTo = (host: string, address: string) =>
  address.replace(/^(https?:\/\/)?[^/?#]*/i, (_, scheme = '') => `${scheme}${host}`);

/** Opens a page of the assistance firm, signed on with the cookies of the identity provider. */
export const getOptionsForUrl = (address: string, cookies: Record<string, unknown> = {}) => {
  const isProduction = getInitialConfiguration().environment === Environment.prod;
  const { identityHost, partnerId, federationId, webHost } = isProduction ? production : test;
  const login =
    `https://${identityHost}/saml/sps/saml20ip/saml20/logininitial?RequestBinding=HTTPPost` +
    `&PartnerId=${partnerId}&NameIdFormat=Email&VirtualId=${federationId}&Target=`;
  const pairs = Object.entries(cookies).map(([name, value]) => `${name}=${value};`);
  return {
    // Only as a whole address is the target understood: its own query goes on after that of the login.
    uri: login + encodeURI(moveTo(`${webHost}:443`, address)),
    headers: { Cookies: pairs.join('') },
  };
};
