import { Children, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { getCellWidth } from '@/ui/layout/getCellWidth';
import { Heading } from '@/ui/text/Heading';
import { colors, fonts, getView } from '@/ui/theme';

interface Props {
  title: string;
  accessibilityLabel?: string;
  /** Number of cards in a row. */
  columns: number;
  /** Half the width, so that another section fits beside it. */
  isHalf?: boolean;
}

/** Title and grid of cards. As wide as the window minus the page margins. */
export const ServicesSection = ({
  title,
  accessibilityLabel,
  columns,
  isHalf = false,
  children,
}: PropsWithChildren<Props>) => {
  const { dimensions, isTabletView } = useFluidLayout();
  const room = dimensions.width - 2 * getView(isTabletView).paddingCorner;
  const width = getCellWidth(room, isHalf ? 2 : 1);

  return (
    <View style={[styles.section, { width }]}>
      <Heading accessibilityLabel={accessibilityLabel} style={styles.title}>
        {title}
      </Heading>
      <View style={styles.cards}>
        {Children.map(children, (card) => (
          <View style={{ width: getCellWidth(width, columns) }}>{card}</View>
        ))}
      </View>
    </View>
  );
};

const { spacingNormal } = getView();

const styles = StyleSheet.create({
  section: { rowGap: spacingNormal },
  title: { color: colors.blue_corvena, fontFamily: fonts.bold, fontSize: fonts.h4Size },
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: spacingNormal },
});
