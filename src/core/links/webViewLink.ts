import { getInitialConfiguration } from '@/core/configuration/native';

interface WebSitePage {
  relativePath: string;
  params?: Record<string, string>;
}

/** A page of the company's site as the in-app web page opens it; the site expects the values as they are. */
export const webViewLink = ({ relativePath, params }: WebSitePage) => {
  const members = { utm_source: 'webview_corvena', utm_medium: 'app', ...params };
  const query = Object.entries(members).map(([name, value]) => `${name}=${value}`);
  return encodeURI(`${getInitialConfiguration().web_site}${relativePath}?${query.join('&')}`);
};
