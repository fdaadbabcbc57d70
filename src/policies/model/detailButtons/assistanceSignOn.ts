import { partnerSites } from '@/core/configuration/partnerSites';
import { getSsoUrl, joinCookies, forEnvironment } from '@/core/links/ssoUrl';

/** Replaces the host of any address, so that the customer can only be signed on to the assistance partner. */
const replaceHost = (host: string, address: string) =>
  address.replace(/^(https?:\/\/)?[^/?#]*/i, (_, scheme = '') => `${scheme}${host}`);

/**
 * Address and headers that open a page of the assistance partner, signed on with the cookies of the identity
 * provider.
 */
export const getOptionsForUrl = (address: string, cookies?: Record<string, unknown>) => {
  const partner = forEnvironment(partnerSites.assistance);
  return {
    // `encodeURI`, not `encodeURIComponent`: the login page expects the target's own query unescaped.
    uri: getSsoUrl(partner, encodeURI(replaceHost(`${partner.webHost}:443`, address)), '&NameIdFormat=Email'),
    headers: { Cookies: joinCookies(cookies) },
  };
};
