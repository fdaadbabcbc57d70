import { getInitialConfiguration } from '@/core/configuration/native';

interface WebSitePage {
  relativePath: string;
  params?: Record<string, string>;
}

/**
 * Address of a page of the company's site in the in-app web view. The site expects parameters that are not
 * encoded one by one.
 */
export const webViewLink = ({ relativePath, params }: WebSitePage) => {
  const members = { utm_source: 'webview_corvena', utm_medium: 'app', ...params };
  const query = Object.entries(members).map(([name, value]) => `${name}=${value}`);
  return encodeURI(`${getInitialConfiguration().web_site}${relativePath}?${query.join('&')}`);
};
