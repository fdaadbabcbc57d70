import type { SharedFile } from './share';

/** Browsers download the file instead. */
export const share = async ({ url, name }: SharedFile) => {
  const link = document.createElement('a');
  Object.assign(link, { href: url, download: name });
  link.click();
};
