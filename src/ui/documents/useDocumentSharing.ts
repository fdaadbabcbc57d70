import { useState } from 'react';
import { share } from '@/platform/share';
import {
  deleteDownloadedFileBy,
  downloadManager,
  type DownloadRequest,
  showFileDownloadErrorAlert,
} from './downloadManager';

const shareDocument = async (request: DownloadRequest) => {
  const { fileName, shareOptions } = await downloadManager(request);
  try {
    await share(shareOptions);
  } finally {
    await deleteDownloadedFileBy(fileName);
  }
};

/** Downloads a document and hands it to the phone's share sheet, one at a time. */
export const useDocumentSharing = (request: DownloadRequest) => {
  const [isSharing, setIsSharing] = useState(false);

  const start = async () => {
    setIsSharing(true);
    await shareDocument(request).catch(() => showFileDownloadErrorAlert(start));
    setIsSharing(false);
  };

  return { isSharing, startSharing: start };
};
