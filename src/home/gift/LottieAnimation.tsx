import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { RouteProps } from '@/core/navigation/routeParams';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { useLocalization } from '@/core/texts/useLocalization';
import { useDialog } from '@/platform/accessibility/dialog';
import { Animation, type AnimationDocument } from '@/platform/motion/Animation';
import { useTitleFocus } from '@/ui/accessibility/useTitleFocus';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { useCloseOnce } from '@/ui/modals/useCloseOnce';
import { HighlightedText } from '@/ui/text/HighlightedText';
import { colors, fonts, getView } from '@/ui/theme';
import { animationTexts } from './animationTexts';

/** The animation files say 55 points, but a login earns 5. */
const correctPoints = (source: AnimationDocument): AnimationDocument =>
  JSON.parse(JSON.stringify(source).replaceAll('55 punti', '5 punti'));

export const LottieAnimation = ({ route }: RouteProps<'LottieAnimation'>) => {
  const { source, trigger = 'login', onPress } = route.params;
  const [animation] = useState(() => correctPoints(source));
  const { t } = useLocalization();
  const { isTabletView } = useFluidLayout();
  const styles = getStyles(isTabletView);
  const closeOnce = useCloseOnce(route.key);

  return (
    <View {...useDialog()} style={styles.sheet}>
      <Animation source={animation} style={styles.animation} />
      <ScrollView bounces={false} style={styles.scroll}>
        <View {...useTitleFocus()}>
          <HighlightedText style={styles.text} text={t(animationTexts[trigger])} />
        </View>
      </ScrollView>
      <CustomButton onPress={() => closeOnce(onPress)} title={t('common.buttons.close')} />
    </View>
  );
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean) => {
  const { paddingCorner, paddingTop, paddingBottom, spacingNormal } = getView(isTablet);
  return StyleSheet.create({
    sheet: {
      flex: 1,
      rowGap: spacingNormal,
      paddingHorizontal: paddingCorner,
      paddingTop,
      paddingBottom: paddingBottom + spacingNormal,
      backgroundColor: colors.white,
    },
    animation: { flexGrow: 1, flexShrink: 1, flexBasis: 0, minHeight: 96 },
    scroll: { flexGrow: 0 },
    text: { color: colors.bk5, fontSize: fonts.h5Size, lineHeight: 24, textAlign: 'center' },
  });
});
