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

/** Only pages of known hosts, and of their subdomains, may open inside the app. */
export const isAllowedInApp = (url: string) => {
  const { protocol, hostname } = parse(url) ?? {};
  if (!hostname || !/^https?:$/.test(protocol!)) return false;
  return getHosts().some((host) => host && (hostname === host || hostname.endsWith(`.${host}`)));
};
