import type { SharedFile } from './share';

/** The browser saves it among the downloads. */
export const share = async ({ url, name }: SharedFile) => {
  const link = document.createElement('a');
  Object.assign(link, { href: url, download: name });
  link.click();
};
