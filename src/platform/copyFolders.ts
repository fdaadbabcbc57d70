/**
 * Folders in the cache directory with copies of the customer's documents. The first two names are set by the
 * pickers.
 */
export const copyFolders = {
  photos: 'ImagePicker',
  documents: 'DocumentPicker',
  shared: 'outbox',
  opened: 'opened',
};
