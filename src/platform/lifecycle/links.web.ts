import { onPreviewEvent } from '../preview';

/** A browser lacks the apps that other schemes need, and `javascript:` would run in this page. */
const KNOWN = ['http:', 'https:', 'mailto:', 'tel:'];

export const open = async (url: string): Promise<unknown> => {
  const { protocol } = new URL(url);
  if (!KNOWN.includes(protocol)) throw new Error('This address cannot be opened.');
  return protocol.startsWith('http') ? window.open(url, '_blank', 'noopener') : window.location.assign(url);
};

/** A page can't open the browser's settings. */
export const openSettings = () => {};

/** In the preview, the address may contain a link: `?link=cvn://…`. */
export const getInitialUrl = async () => new URLSearchParams(window.location.search).get('link');

/** In the preview, the window event "url" opens a link, given as `detail`. */
export const onUrl = (listener: (url: string) => void) => onPreviewEvent('url', listener);
