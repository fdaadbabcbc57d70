import { onPreviewEvent } from './preview';

const isWebPage = (url: string) => /^https?:/i.test(url);

/** Apps that a phone may have are missing here, and a script would run in this page. */
const KNOWN = ['http:', 'https:', 'mailto:', 'tel:'];

export const canOpen = async (url: string) => {
  try {
    return KNOWN.includes(new URL(url).protocol);
  } catch {
    return false;
  }
};

export const open = async (url: string): Promise<unknown> => {
  if (!(await canOpen(url))) throw new Error('This address cannot be opened.');
  return isWebPage(url) ? window.open(url, '_blank', 'noopener') : window.location.assign(url);
};

/** No page may open the browser's settings. */
export const openSettings = () => {};

/** The preview is started by a link when its address brings one: `?link=cvn://…`. */
export const getInitialUrl = async () => new URLSearchParams(window.location.search).get('link');

/** The preview is given a link by the event "url" of its window, with the link as `detail`. */
export const onUrl = (listener: (url: string) => void) => onPreviewEvent('url', listener);
