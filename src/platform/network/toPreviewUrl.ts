/** Placeholder sites don't exist: the local backend responds with the request it got. */
export const toPreviewUrl = (uri: string) =>
  uri.replace(/^https:\/\/([^/?#]+\.example)(?=[/?#]|$)/, '/sites/$1');
