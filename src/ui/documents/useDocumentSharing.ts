import { useRef, useState } from 'react';
import { useOnScreenRemoved } from '@/core/navigation/useOnScreenRemoved';
import { share } from '@/platform/files/share';
import {
  deleteDownloadedFileBy,
  downloadManager,
  type DownloadRequest,
  showFileDownloadErrorAlert,
} from './downloadManager';

/** Downloads a document and opens the share sheet, one at a time and only while the screen is mounted. */
export const useDocumentSharing = (request: DownloadRequest) => {
  const [isSharing, setIsSharing] = useState(false);
  const isOpen = useRef(true);
  useOnScreenRemoved(() => {
    isOpen.current = false;
  });

  const shareDocument = async () => {
    const { fileName, shareOptions } = await downloadManager(request);
    try {
      if (isOpen.current) await share(shareOptions);
    } finally {
      await deleteDownloadedFileBy(fileName);
    }
  };

  const start = async () => {
    setIsSharing(true);
    await shareDocument().catch(() => isOpen.current && showFileDownloadErrorAlert(start));
    setIsSharing(false);
  };

  return { isSharing, startSharing: start };
};
