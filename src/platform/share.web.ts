import type { SharedFile } from './share';

/** The browser saves it among the downloads. */
export const share = async ({ uri, name }: SharedFile) => {
  const link = document.createElement('a');
  Object.assign(link, { href: uri, download: name });
  link.click();
};
