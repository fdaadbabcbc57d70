import { Directory, File, Paths } from 'expo-file-system';
import { copyFolders } from './copyFolders';

const CONTENT = /^data:[^,]*;base64,/;
/** Android rejects addresses with these characters, or with a "%" that encodes nothing. `URL` keeps them. */
const REFUSED = /[[\]{}|\\^`]|%(?![\da-f]{2})/gi;

const fileAt = (uri: string) => new File(uri.startsWith('/') ? `file://${uri}` : uri);

const write = async (address: string, target: File) => {
  if (CONTENT.test(address)) {
    target.create({ overwrite: true });
    await target.write(address.replace(CONTENT, ''), { encoding: 'base64' });
  } else if (/^https?:/i.test(address)) {
    const url = new URL(address).href.replace(REFUSED, encodeURIComponent);
    // On Android, `File.downloadFileAsync` only waits 10 seconds for the server. A task waits for a minute.
    await File.createDownloadTask(url, target, { sessionType: 'foreground' }).downloadAsync();
  } else {
    await fileAt(address).copy(target, { overwrite: true });
  }
};

export const readBase64 = (uri: string) => fileAt(uri).base64();

/** Ignores errors. */
export const deleteFile = async (uri: string) => {
  try {
    fileAt(uri).delete();
  } catch {}
};

/** Deletes all copies of picked, shared or opened documents, including those of earlier runs of the app. */
export const deleteCopies = () => {
  for (const name of Object.values(copyFolders)) {
    try {
      new Directory(Paths.cache, name).delete();
    } catch {
      // Usually the folder doesn't exist.
    }
  }
};

let saved = 0;

/**
 * Saves the content of an address (web, file or data) in the cache directory. After an error no partial file
 * remains. Each file has its own folder: one of the same name may still be downloading.
 */
export const saveTemporary = async (address: string, name: string) => {
  const folder = new Directory(Paths.cache, copyFolders.opened, String((saved += 1)));
  folder.create({ idempotent: true, intermediates: true });
  const target = new File(folder, name.replace(REFUSED, '_'));
  try {
    await write(address, target);
  } catch (error) {
    if (target.exists) target.delete();
    throw error;
  }
  return target.uri;
};
