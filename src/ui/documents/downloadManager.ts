import { showWarning } from '@/core/showWarning';
import { localeManager } from '@/core/texts/localeManager';
import { deleteFile, saveTemporary } from '@/platform/files/files';
import type { SharedFile } from '@/platform/files/share';

/** `url` is a web address or a file on the phone. */
export type DocumentSource = { type: 'url'; url: string } | { type: 'base64'; base64: string };

export type DownloadRequest = DocumentSource & {
  mimeType: string;
  /** Name of the shared file. */
  title: string;
};

export interface DownloadResult {
  /** Path of the temporary file. */
  fileName: string;
  shareOptions: SharedFile;
}

export const getAddress = (source: DocumentSource, mimeType: string) =>
  source.type === 'url' ? source.url : `data:${mimeType};base64,${source.base64}`;

export const downloadManager = async (request: DownloadRequest): Promise<DownloadResult> => {
  const { mimeType, title } = request;
  const fileName = await saveTemporary(getAddress(request, mimeType), title);
  return { fileName, shareOptions: { url: fileName, name: title, type: mimeType } };
};

export const deleteDownloadedFileBy = deleteFile;

export const showFileDownloadErrorAlert = (onPress: () => void) =>
  showWarning('loyalties.downloadError', [
    { text: localeManager('services.towTruck.retry'), onPress },
    { text: localeManager('common.buttons.cancel'), style: 'cancel' },
  ]);
