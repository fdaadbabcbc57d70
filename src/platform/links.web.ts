import { onPreviewEvent } from './preview';

/** Apps that a phone may have are missing here, and a script would run in this page. */
const KNOWN = ['http:', 'https:', 'mailto:', 'tel:'];

export const open = async (url: string): Promise<unknown> => {
  const { protocol } = new URL(url);
  if (!KNOWN.includes(protocol)) throw new Error('This address cannot be opened.');
  return protocol.startsWith('http') ? window.open(url, '_blank', 'noopener') : window.location.assign(url);
};

/** No page may open the browser's settings. */
export const openSettings = () => {};

/** The preview is started by a link when its address brings one: `?link=cvn://…`. */
export const getInitialUrl = async () => new URLSearchParams(window.location.search).get('link');

/** The preview is given a link by the event "url" of its window, with the link as `detail`. */
export const onUrl = (listener: (url: string) => void) => onPreviewEvent('url', listener);
