import { StyleSheet, View } from 'react-native';
import type { TextKey } from '@/core/texts/textKey';
import { useLocalization } from '@/core/texts/useLocalization';
import type { AttachedFile } from '@/ui/media/files';
import { UploadedFileRow } from '@/ui/media/UploadedFileRow';
import { Text } from '@/ui/text/Text';
import { greyText } from '@/ui/theme';

export interface DocumentsGroup {
  label?: TextKey;
  files: AttachedFile[];
}

/** Attached files, grouped under their labels. */
export const DocumentsGroups = ({ documents }: { documents: readonly DocumentsGroup[] }) => {
  const { t } = useLocalization();

  return documents.map(({ label = 'openAccident.your_attached_files', files }, index) => (
    <View key={index} style={styles.documents}>
      <Text style={greyText}>{t(label)}</Text>
      {files.map(({ id, name, size, loaded }) => (
        <UploadedFileRow
          key={name}
          close={false}
          error={id === '1'}
          fileName={name}
          load={loaded}
          size={size}
        />
      ))}
    </View>
  ));
};

const styles = StyleSheet.create({ documents: { rowGap: 8 } });
