import { Image, StyleSheet, View } from 'react-native';
import { isNotch } from '@/core/configuration/native';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { useLocalization } from '@/core/texts/useLocalization';
import { Images } from '@/ui/images';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { Touchable } from '@/ui/press/Touchable';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { Text } from '@/ui/text/Text';
import { colors, fonts, getView } from '@/ui/theme';
import type { Tab } from './tabs';

interface Props {
  tab: Tab;
  isFocused: boolean;
  /** Highlighted by the tour, while the rest of the screen is dimmed. */
  isLit?: boolean;
  onPress: () => void;
}

export const TabBarButton = ({ tab, isFocused, isLit = false, onPress }: Props) => {
  const { title, icon, activeIcon, hint, isShield } = tab;
  const { t } = useLocalization();
  const { isTabletView } = useFluidLayout();
  const styles = getStyles(isTabletView);
  const color = isLit ? colors.white : isFocused ? colors.blue_corvena : colors.bk4;
  const leadsTo = t('accessibility.this_button_allows_you') + t('accessibility.navigate_to');

  return (
    <Touchable
      activeOpacity={1}
      accessibilityLabel={title}
      accessibilityHint={leadsTo + t(hint)}
      accessibilityState={{ selected: isFocused }}
      onPress={onPress}
      style={[styles.button, isShield && styles.raised]}
    >
      <View style={[styles.iconBox, isShield && styles.circle]}>
        <Image
          source={Images[(isFocused && activeIcon) || icon]}
          resizeMode="contain"
          style={isShield ? styles.shield : [styles.icon, { tintColor: color }]}
        />
      </View>
      <Text maxFontSizeMultiplier={maxTitleFontScale} style={[styles.label, { color }]}>
        {title}
      </Text>
    </Touchable>
  );
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean) =>
  StyleSheet.create({
    button: {
      alignItems: 'center',
      justifyContent: 'flex-end',
      height: 60,
      paddingBottom: 2,
      marginBottom: isNotch() ? 20 : 0,
      // Negative, because the edge of the screen would cut off an outline around the button.
      borderRadius: 8,
      outlineOffset: -2,
    },
    raised: { height: 80 },
    iconBox: { width: 24, height: 24, marginBottom: 8, alignItems: 'center', justifyContent: 'center' },
    circle: {
      width: 46,
      height: 46,
      borderRadius: 30,
      backgroundColor: colors.white,
      ...getView(isTablet).shadow,
    },
    icon: { width: 22, height: 22 },
    shield: { width: 22, height: 27 },
    label: { fontFamily: fonts.regular, fontSize: fonts.defaultSize, textAlign: 'center' },
  }),
);
