export const getDownloadAddress = async (reference: string) =>
  new URL(`/preview/files/${reference}`, window.location.origin).href;
