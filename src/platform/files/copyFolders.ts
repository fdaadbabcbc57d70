/** Folders in the cache directory with copies of the customer's documents. The picker names the first. */
export const copyFolders = {
  photos: 'ImagePicker',
  shared: 'outbox',
  opened: 'opened',
};
