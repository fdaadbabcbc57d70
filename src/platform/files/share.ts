import { Directory, File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { device } from '../device';
import { copyFolders } from './copyFolders';

export interface SharedFile {
  url: string;
  name: string;
  type: string;
}

/**
 * The sheet gets a copy, which is kept until the next share or `deleteCopies`: the chosen app may read it
 * after `shareAsync` has resolved. Besides, an iPhone's sheet stays open if the customer cancels in that app.
 */
const copyToOutbox = async (url: string) => {
  const outbox = new Directory(Paths.cache, copyFolders.shared);
  if (outbox.exists) outbox.delete();
  outbox.create();
  const copy = new File(outbox, new File(url).name);
  await new File(url).copy(copy);
  return copy.uri;
};

/**
 * Resolves whether or not the file was shared. An iPhone reads the type from the file; given another one, it
 * would share a renamed copy.
 */
export const share = async ({ url, type }: SharedFile) =>
  shareAsync(await copyToOutbox(url), device.os === 'android' ? { mimeType: type } : undefined);
