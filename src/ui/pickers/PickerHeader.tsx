/*
 * Draws a strip with a title that takes up the free width and a round button that calls `close`;
 * hiding the picker is up to the caller.
 */
import { Image, StyleSheet, View } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { joinHint } from '@/ui/accessibility/joinHint';
import { Images } from '@/ui/images';
import { Touchable } from '@/ui/press/Touchable';
import { Heading } from '@/ui/text/Heading';
import { colors, fonts, getView } from '@/ui/theme';

interface Props {
  title: string;
  close: () => void;
}

export const PickerHeader = ({ title, close }: Props) => {
  const { t } = useLocalization();

  // The button contains only an image, so a screen reader depends on the label and the hint.
  // `hitSlop` extends the area that reacts to a press beyond the visible circle.
  return (
    <View style={styles.strip}>
      <Heading style={styles.title}>{title}</Heading>
      <Touchable
        accessibilityLabel={t('accessibility.close')}
        accessibilityHint={joinHint(t('accessibility.close_modal'))}
        hitSlop={getView().hitSlop}
        style={styles.button}
        onPress={close}
      >
        <Image source={Images.placeholder} style={styles.cross} />
      </Touchable>
    </View>
  );
};

/**
 * The radius of 16 is half of 32, which makes the button a circle. Unless the title is higher than
 * the button, the strip measures 12 + 32 + 12 = 56.
 */
const styles = StyleSheet.create({
  strip: {
    alignItems: 'center',
    backgroundColor: colors.blue_web,
    flexDirection: 'row',
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  title: { color: colors.white, flex: 1, fontFamily: fonts.bold, fontSize: fonts.h5Size },
  button: {
    alignItems: 'center',
    backgroundColor: colors.ultraLightBlue,
    borderRadius: 16,
    height: 32,
    justifyContent: 'center',
    width: 32,
  },
  cross: { height: 16, resizeMode: 'contain', tintColor: colors.white, width: 16 },
});
