import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { MediaPickers } from '@/ui/media/MediaPickers';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';
import { AttachedFiles } from './AttachedFiles';
import type { UploadSession } from './useUploadSession';

interface Props<Field extends string> {
  upload: UploadSession<Field>;
  /** Where in the form these are; needed by forms that take files in several places. */
  field?: Field;
  title?: string;
  icon?: ImageSourcePropType;
  /** How many files this place takes. */
  most?: number;
  hint?: string;
}

/** The files that the customer has attached in one place of a form, and the button for another. */
export const Attachments = <Field extends string = 'files'>({
  upload,
  field = 'files' as Field,
  title,
  icon,
  most = 5,
  hint,
}: Props<Field>) => {
  const { t } = useLocalization();

  return (
    <View style={styles.attachments}>
      <AttachedFiles field={field} upload={upload} />
      {upload.filesOf(field).length < most && (
        <MediaPickers
          icon={icon}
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
  hint: { color: colors.bk6, fontFamily: fonts.regular, fontSize: fonts.defaultSize },
});
