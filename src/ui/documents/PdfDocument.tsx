import { useEffect, useEffectEvent, useId, useState } from 'react';
import { saveTemporary } from '@/platform/files';
import { PdfView } from '@/platform/PdfView';
import { deleteDownloadedFileBy } from './downloadManager';

interface Props {
  uri: string;
  onLoad: () => void;
  onError: () => void;
}

/** Writes the document to a temporary file, which is deleted on unmount. */
export const PdfDocument = ({ uri, onLoad, onError }: Props) => {
  const name = `${useId()}.pdf`;
  const [file, setFile] = useState<string>();
  const fail = useEffectEvent(onError);

  useEffect(() => {
    let isRead = true;
    const saving = saveTemporary(uri, name);
    saving.then(
      (saved) => isRead && setFile(saved),
      () => isRead && fail(),
    );
    return () => {
      isRead = false;
      saving.then(deleteDownloadedFileBy, () => {});
    };
  }, [uri, name]);

  return file && <PdfView onError={onError} onLoad={onLoad} uri={file} />;
};
