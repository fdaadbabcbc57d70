import { localeManager } from '@/core/texts/localeManager';
import { warn } from '@/core/warn';
import { deleteFile, saveTemporary } from '@/platform/files';
import type { SharedFile } from '@/platform/share';

export interface DownloadRequest {
  /** An address, or a data address with the content itself. */
  uri: string;
  mimeType: string;
  /** The name of the shared file. */
  title: string;
}

export interface DownloadResult {
  /** The temporary file. */
  fileName: string;
  shareOptions: SharedFile;
}

export const downloadManager = async ({ uri, mimeType, title }: DownloadRequest): Promise<DownloadResult> => {
  const fileName = await saveTemporary(uri, title);
  return { fileName, shareOptions: { uri: fileName, name: title, type: mimeType } };
};

/** Nobody is told when it can't be deleted. */
export const deleteDownloadedFileBy = (path: string) => deleteFile(path).catch(() => {});

export const showFileDownloadErrorAlert = (onPress: () => void) =>
  warn('loyalties.downloadError', [
    { text: localeManager('services.towTruck.retry'), onPress },
    { text: localeManager('common.buttons.cancel'), style: 'cancel' },
  ]);
