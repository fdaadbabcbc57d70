import { StyleSheet, View } from 'react-native';
import { getUseMockData } from '@/core/demo/selectors';
import { useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { MediaPickers } from '@/ui/media/MediaPickers';
import { UploadedFileRow } from '@/ui/media/UploadedFileRow';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';
import { hasFailed } from './files';
import type { UploadSession } from './useUploadSession';

interface Props<Field extends string> {
  upload: UploadSession<Field>;
  /** Where in the form these are; needed by forms that take files in several places. */
  field?: Field;
  title?: string;
  /** How many files this place takes. */
  most?: number;
  hint?: string;
}

/** The files that the customer has attached in one place of a form, and the button for another. */
export const Attachments = <Field extends string = 'files'>({
  upload,
  field = 'files' as Field,
  title,
  most = 5,
  hint,
}: Props<Field>) => {
  const { t } = useLocalization();
  const isDemo = useAppSelector(getUseMockData);
  const files = upload.filesOf(field);
  /** A demo shows nothing that is still on its way. */
  const shown = isDemo ? files.filter(({ loaded }) => !loaded) : files;

  return (
    <View style={styles.attachments}>
      {shown.map((file) => (
        <View key={file.name} style={file.isLeaving && styles.leaving}>
          <UploadedFileRow
            close={!file.isLeaving}
            error={hasFailed(file)}
            fileName={file.name}
            load={file.loaded}
            onPressClose={upload.removeFile}
            size={file.size}
          />
        </View>
      ))}
      {files.length < most && (
        <MediaPickers
          onReceiveDocument={(document) => upload.addFile(document, field)}
          title={title ?? t('requests.addAttached')}
        />
      )}
      {hint !== undefined && <Text style={styles.hint}>{hint}</Text>}
    </View>
  );
};

const styles = StyleSheet.create({
  attachments: { rowGap: 8 },
  leaving: { opacity: 0.5 },
  hint: { color: colors.bk6, fontFamily: fonts.regular, fontSize: fonts.defaultSize },
});
