import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { adjustable, type Step } from '@/platform/accessibility/adjustable';
import { colors } from '@/ui/theme';

interface Props {
  count: number;
  activeIndex?: number;
  style?: StyleProp<ViewStyle>;
  onTurn: Step;
}

/** Up to this many dots fit in one line at full width. */
const WIDE_DOTS = 5;

/** Shows the active page. Customers who can't swipe change pages with it, by screen reader or keyboard. */
export const CarouselDots = ({ count, activeIndex = 0, style, onTurn }: Props) => {
  const { t } = useLocalization();
  const turning = count > 1 && {
    ...adjustable(onTurn, { now: activeIndex + 1, max: count }),
    'aria-label': t('accessibility.scrollable_element'),
  };

  return (
    <View {...turning} style={[styles.dots, style]}>
      {Array.from({ length: count }, (_, index) => (
        <View
          key={index}
          style={[styles.dot, count > WIDE_DOTS && styles.narrow, index === activeIndex && styles.active]}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  dots: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    marginHorizontal: 20,
    rowGap: 6,
  },
  dot: { width: 40, height: 4, marginHorizontal: 3, borderRadius: 2, backgroundColor: colors.bk1 },
  narrow: { width: 20 },
  active: { backgroundColor: colors.yellow },
});
