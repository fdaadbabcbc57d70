import type { ReactNode } from 'react';
import { StyleSheet, type TouchableOpacityProps } from 'react-native';
import { Gradient } from '@/ui/layout/Gradient';
import { Touchable } from '@/ui/press/Touchable';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { MaxFontScaleContext } from '@/ui/text/Text';
import { getView } from '@/ui/theme';

/** Height of all update cards on Home. */
export const CARD_HEIGHT = 213;

interface Props extends Omit<TouchableOpacityProps, 'style'> {
  gradient: readonly string[];
  isVertical?: boolean;
  locations?: readonly number[];
  children: ReactNode;
}

/** Card of an update on Home. The whole card is pressable. */
export const GradientCard = ({ gradient, isVertical, locations, children, ...touch }: Props) => (
  <Touchable {...touch} activeOpacity={0.8} style={styles.shadow}>
    <Gradient colors={gradient} isVertical={isVertical} locations={locations} style={styles.card}>
      <MaxFontScaleContext value={maxTitleFontScale}>{children}</MaxFontScaleContext>
    </Gradient>
  </Touchable>
);

const radius = 8;

const styles = StyleSheet.create({
  shadow: { ...getView().shadow, borderRadius: radius },
  card: {
    height: CARD_HEIGHT,
    justifyContent: 'space-between',
    overflow: 'hidden',
    padding: 16,
    borderRadius: radius,
  },
});
