import { useEffect, useEffectEvent, useId, useState } from 'react';
import { openUrl } from '@/core/links/openUrl';
import { useIsClosing } from '@/core/navigation/useIsClosing';
import { saveTemporary } from '@/platform/files/files';
import { PdfView } from '@/platform/files/PdfView';
import { deleteDownloadedFileBy } from './downloadManager';

interface Props {
  uri: string;
  onLoad: () => void;
  /** The document can't be downloaded. */
  onError: () => void;
  /** It isn't a PDF. */
  onReject: () => void;
}

/** Links in a document may not open screens of this or other apps. */
const openLink = (url: string) => {
  if (/^(https?|mailto|tel):/i.test(url)) void openUrl(url);
};

/** Writes the document to a temporary file, which is deleted on unmount. */
export const PdfDocument = ({ uri, onLoad, onError, onReject }: Props) => {
  const name = `${useId()}.pdf`;
  const [file, setFile] = useState<string>();
  const isClosing = useIsClosing();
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

  return (
    file && (
      <PdfView isClosing={isClosing} onError={onReject} onLoad={onLoad} onPressLink={openLink} uri={file} />
    )
  );
};
