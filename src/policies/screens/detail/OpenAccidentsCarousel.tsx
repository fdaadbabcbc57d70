import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { getAccidentsOpened } from '@/policies/model/selectors/claims';
import { Carousel } from '@/ui/blocks/Carousel';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { Shimmer } from '@/ui/loading/Shimmer';
import { Text } from '@/ui/text/Text';
import { colors, fonts, getView } from '@/ui/theme';
import { CARD_HEIGHT, OpenAccidentCard } from './OpenAccidentCard';

/** The open claims of the open policy. */
export const OpenAccidentsCarousel = () => {
  const { t } = useLocalization();
  const { dimensions, isTabletView } = useFluidLayout();
  const styles = getStyles(isTabletView);
  const { loading, data: accidents } = useAppSelector(getAccidentsOpened);
  const [activeItemIndex, setActiveItemIndex] = useState(0);
  if (!loading && !accidents) return null;

  return (
    <View style={styles.section}>
      <Text accessibilityRole="header" style={styles.title}>
        {t('insurances.updates')}
      </Text>
      {accidents ? (
        <Carousel
          activeItemIndex={activeItemIndex}
          data={accidents}
          height={220}
          onSnapToItem={setActiveItemIndex}
          renderItem={({ item }) => (
            <View style={styles.item}>
              <OpenAccidentCard accident={item} />
            </View>
          )}
          width={isTabletView ? dimensions.width / 2 : dimensions.width}
        />
      ) : (
        <View style={styles.item}>
          <Shimmer style={styles.loader} />
        </View>
      )}
    </View>
  );
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean) => {
  const { paddingCorner, spacingNormal, spacingHigh, shadow } = getView(isTablet);
  return StyleSheet.create({
    section: { rowGap: spacingNormal, marginBottom: spacingHigh },
    title: {
      paddingHorizontal: paddingCorner,
      color: colors.blue_corvena,
      fontFamily: fonts.bold,
      fontSize: fonts.h4Size,
    },
    item: { paddingHorizontal: paddingCorner },
    loader: { ...shadow, height: CARD_HEIGHT, borderRadius: 8 },
  });
});
