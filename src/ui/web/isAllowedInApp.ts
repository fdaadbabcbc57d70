import { getInitialConfiguration } from '@/core/configuration/native';
import { webViewAllowedHosts } from '@/core/configuration/webViewAllowedHosts';

const parse = (url: string) => {
  try {
    return new URL(url);
  } catch {
    return undefined;
  }
};

const getHosts = () => {
  const { web_site, web_site_rovix, web_site_medical } = getInitialConfiguration();
  const ownSites = [web_site, web_site_rovix, web_site_medical].map((site) => parse(site)?.hostname);
  return [...webViewAllowedHosts, ...ownSites];
};

/**
 * Only pages of known hosts, and of their subdomains, may open inside the app. A page of another host, such
 * as a bank's during a payment, may go on within its own.
 */
export const isAllowedInApp = (url: string, page = '') => {
  const target = parse(url);
  if (!target?.hostname || !/^https?:$/.test(target.protocol)) return false;
  if (target.protocol === 'https:' && target.host === parse(page)?.host) return true;
  const { hostname } = target;
  return getHosts().some((host) => host && (hostname === host || hostname.endsWith(`.${host}`)));
};
