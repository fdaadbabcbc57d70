import { Image, StyleSheet, View } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { copyText, useCopiedText } from '@/platform/input/clipboard';
import { joinHint } from '@/ui/accessibility/joinHint';
import { Images } from '@/ui/images';
import { Touchable } from '@/ui/press/Touchable';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';

interface Props {
  /** The text shown. */
  label: string;
  /** The text copied. */
  field: string;
  numLines?: number;
  /** Called before the copy. */
  onPress?: () => void;
  description?: string;
}

export const CopyField = ({ label, field, numLines, onPress, description }: Props) => {
  const { t } = useLocalization();
  const isCopied = useCopiedText() === field;

  const copy = () => {
    onPress?.();
    copyText(field);
  };

  return (
    <View>
      <Touchable
        accessibilityHint={joinHint(t('accessibility.copy_text'))}
        accessibilityLabel={label}
        activeOpacity={1}
        onPress={copy}
        style={styles.row}
      >
        <Text numberOfLines={numLines} style={styles.label}>
          {label}
        </Text>
        <Image
          source={isCopied ? Images.ic_check : Images.ic_copia}
          style={[styles.icon, isCopied && styles.copied]}
        />
      </Touchable>
      {description !== undefined && <Text style={styles.description}>{description}</Text>}
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 16,
    minHeight: 44,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: colors.bk2,
  },
  label: { flex: 1, color: colors.blue_web, fontFamily: fonts.bold, fontSize: fonts.h5Size },
  icon: { width: 24, height: 24, resizeMode: 'contain', tintColor: colors.yellow },
  copied: { tintColor: colors.blue_web },
  description: {
    marginTop: 4,
    color: colors.bk6,
    fontFamily: fonts.regular,
    fontSize: fonts.defaultSize,
  },
});
