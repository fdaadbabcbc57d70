import { useEffect, useEffectEvent, useId, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { saveTemporary } from '@/platform/files';
import { PdfView } from '@/platform/PdfView';
import { colors } from '@/ui/theme';
import { deleteDownloadedFileBy } from './downloadManager';

interface Props {
  uri: string;
  onError: () => void;
}

/** The document lies in a temporary file only while it is read. */
export const PdfDocument = ({ uri, onError }: Props) => {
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

  return file ? (
    <PdfView onError={onError} uri={file} />
  ) : (
    <ActivityIndicator color={colors.blue_web} size="large" style={styles.wait} />
  );
};

const styles = StyleSheet.create({ wait: { flex: 1 } });
