import { Directory, File, Paths } from 'expo-file-system';
import { copyFolders } from './copyFolders';

const CONTENT = /^data:[^,]*;base64,/;
/** Android refuses addresses and paths with these characters, which nothing else encodes. */
const REFUSED = /[[\]|]/g;

const fileAt = (uri: string) => new File(uri.startsWith('/') ? `file://${uri}` : uri);

const write = async (address: string, target: File) => {
  if (CONTENT.test(address)) {
    target.create({ overwrite: true });
    target.write(address.replace(CONTENT, ''), { encoding: 'base64' });
  } else if (/^https?:/i.test(address)) {
    const url = new URL(address).href.replace(REFUSED, encodeURIComponent);
    await File.downloadFileAsync(url, target, { idempotent: true });
  } else {
    await fileAt(address).copy(target, { overwrite: true });
  }
};

export const readBase64 = (uri: string) => fileAt(uri).base64();

/** Nobody is told when it can't be deleted. */
export const deleteFile = async (uri: string) => {
  try {
    fileAt(uri).delete();
  } catch {}
};

/** Deletes every copy of a picked or shared document, also those that a closed app has left. */
export const deleteCopies = () => {
  for (const name of Object.values(copyFolders)) {
    try {
      new Directory(Paths.cache, name).delete();
    } catch {
      // Mostly there is none.
    }
  }
};

/**
 * Keeps what an address holds (of the web, of a file, or a data address) in the temporary directory, in place
 * of an earlier file of that name. A failure leaves nothing behind.
 */
export const saveTemporary = async (address: string, name: string) => {
  const target = new File(Paths.cache, name.replace(REFUSED, '_'));
  try {
    await write(address, target);
  } catch (error) {
    if (target.exists) target.delete();
    throw error;
  }
  return target.uri;
};
