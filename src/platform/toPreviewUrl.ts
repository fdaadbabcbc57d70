/** Made-up sites don't exist: the local backend tells what they were asked for. */
export const toPreviewUrl = (uri: string) =>
  uri.replace(/^https:\/\/([^/?#]+\.example)(?=[/?#]|$)/, '/sites/$1');
