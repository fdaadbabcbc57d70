import { Directory, File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { copyFolders } from './copyFolders';
import { device } from './device';

export interface SharedFile {
  url: string;
  name: string;
  type: string;
}

/** Android's sheet closes before the chosen app has read the file: that app gets a copy, kept until the next one or `deleteCopies`. */
const handOver = async (url: string) => {
  const outbox = new Directory(Paths.cache, copyFolders.shared);
  if (outbox.exists) outbox.delete();
  outbox.create();
  const copy = new File(outbox, new File(url).name);
  await new File(url).copy(copy);
  return copy.uri;
};

/** Ends when the phone's share sheet has closed, whether the file was shared or not. */
export const share = async ({ url, type }: SharedFile) =>
  shareAsync(device.os === 'android' ? await handOver(url) : url, { mimeType: type });
