import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { MediaPickers } from '@/ui/media/MediaPickers';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';
import { AttachedFiles } from './AttachedFiles';
import type { UploadSession } from './useUploadSession';

interface Props<Field extends string> {
  upload: UploadSession<Field>;
  /** Required in forms that accept files in several fields. */
  field?: Field;
  title?: string;
  icon?: ImageSourcePropType;
  maxFiles?: number;
  hint?: string;
}

/** Files in one field of a form, and the button that adds another. */
export const Attachments = <Field extends string = 'files'>({
  upload,
  field = 'files' as Field,
  title,
  icon,
  maxFiles = 5,
  hint,
}: Props<Field>) => {
  const { t } = useLocalization();

  return (
    <View style={styles.attachments}>
      <AttachedFiles field={field} upload={upload} />
      {upload.filesOf(field).length < maxFiles && (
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
