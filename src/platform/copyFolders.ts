/** Where copies of the customer's documents lie in the cache directory. The pickers have named theirs. */
export const copyFolders = { photos: 'ImagePicker', documents: 'DocumentPicker', shared: 'outbox' };
