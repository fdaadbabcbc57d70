/*
 * Draws one type button, inverted from white on blue to blue on white while its type is the active
 * one. It holds no state: a press only hands its type and text to the parent, which changes the
 * selection.
 */
import { Image, StyleSheet } from 'react-native';
import type { ServicesGeoLocator } from '@/core/kinds/servicesGeoLocator';
import { useLocalization } from '@/core/texts/useLocalization';
import { joinHint } from '@/ui/accessibility/joinHint';
import { type ImageKey, Images } from '@/ui/images';
import { Touchable } from '@/ui/press/Touchable';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';

interface Props {
  /**
   * Shown as it is, without translation, and also used as the accessibility label and as the title
   * passed to `onPress`.
   */
  text: string;
  icon: ImageKey;
  type: ServicesGeoLocator;
  /** The selected type. */
  active: ServicesGeoLocator;
  /**
   * Gets the type and text as arguments, so that one handler can serve all the buttons.
   */
  onPress: (type: ServicesGeoLocator, text: string) => void;
}

export const ServiceTypeSelectorButton = ({ text, icon, type, active, onPress }: Props) => {
  const { t } = useLocalization();
  const isActive = type === active;

  return (
    <Touchable
      accessibilityHint={joinHint(t('accessibility.to_watch'), t('accessibility.services_of_type'), text)}
      accessibilityLabel={text}
      accessibilityState={{ selected: isActive }}
      onPress={() => onPress(type, text)}
      style={[styles.box, isActive && styles.activeBox]}
    >
      <Image source={Images[icon]} style={[styles.icon, isActive && styles.activeIcon]} />
      <Text maxFontSizeMultiplier={maxTitleFontScale} style={[styles.text, isActive && styles.activeText]}>
        {text}
      </Text>
    </Touchable>
  );
};

/**
 * The tint recolours the same image for both states. `minHeight` rather than a fixed height lets
 * the box grow with larger text.
 */
const styles = StyleSheet.create({
  box: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.white,
    backgroundColor: colors.blue_web,
  },
  activeBox: { backgroundColor: colors.white },
  icon: { width: 24, height: 24, resizeMode: 'contain', tintColor: colors.white },
  activeIcon: { tintColor: colors.blue_corvena },
  text: { flexShrink: 1, color: colors.white, fontFamily: fonts.bold, fontSize: fonts.h6Size },
  activeText: { color: colors.blue_corvena },
});
