import { getPlayStorePage } from '@/core/links/appStore';

/** An address that only another app can open: these schemes belong to the phone's files or to the page. */
const APP_ADDRESS = /^(?!(?:about|blob|content|data|file|intent|javascript):)[a-z][a-z\d+.-]*:/i;
const WEB_PAGE = /^https?:\/\//i;
const PACKAGE_NAME = /^[a-z]\w*(\.[a-z]\w*)+$/i;

const decode = (text: string) => {
  try {
    return decodeURIComponent(text);
  } catch {
    return '';
  }
};

/**
 * Reads a link to another Android app, such as `intent://pay/1#Intent;scheme=bank;package=it.bank.app;end`.
 * The alternative is for phones without that app: a page that the link names, or the app's page in the store.
 */
export const parseIntentLink = (link: string) => {
  const [, target, options] = /^intent:(.*)#Intent;(.*)$/i.exec(link) ?? [];
  if (!options) return undefined;

  const read = (name: string) => {
    const option = options.split(';').find((text) => text.startsWith(`${name}=`));
    return decode(option?.slice(name.length + 1) ?? '');
  };

  const scheme = read('scheme');
  const address = scheme ? `${scheme}:${target}` : target;
  const page = read('S.browser_fallback_url');
  const packageName = read('package');
  const storePage = PACKAGE_NAME.test(packageName) ? getPlayStorePage(packageName) : undefined;
  return {
    address: APP_ADDRESS.test(address) ? address : undefined,
    alternative: WEB_PAGE.test(page) ? page : storePage,
  };
};
