import { partnerSites } from '@/core/configuration/partnerSites';
import { getSsoUrl, joinCookies, forEnvironment } from '@/core/links/ssoUrl';

/** Whatever host the address names, the customer is signed on to the assistance firm's. */
const replaceHost = (host: string, address: string) =>
  address.replace(/^(https?:\/\/)?[^/?#]*/i, (_, scheme = '') => `${scheme}${host}`);

/** Opens a page of the assistance firm, signed on with the cookies of the identity provider. */
export const getOptionsForUrl = (address: string, cookies?: Record<string, unknown>) => {
  const partner = forEnvironment(partnerSites.assistance);
  return {
    // Only as a whole address is the target understood: its own query goes on after that of the login.
    uri: getSsoUrl(partner, encodeURI(replaceHost(`${partner.webHost}:443`, address)), '&NameIdFormat=Email'),
    headers: { Cookies: joinCookies(cookies) },
  };
};
