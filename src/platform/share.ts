import { Directory, File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { copyFolders } from './copyFolders';
import { device } from './device';

export interface SharedFile {
  url: string;
  name: string;
  type: string;
}

/**
 * `shareAsync` may resolve before the file has been read: Android's share sheet closes as soon as an app is chosen,
 * and an iPhone's stays open if the customer cancels in that app. So the sheet gets a copy, which is kept until the
 * next share or `deleteCopies`.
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
 * Resolves whether or not the file was shared. An iPhone knows the type from the file itself; given another type, it
 * would share a renamed copy.
 */
export const share = async ({ url, type }: SharedFile) =>
  shareAsync(await copyToOutbox(url), device.os === 'android' ? { mimeType: type } : undefined);
