import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AccidentModel } from '@/policies/model/claims/accident';
import { useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { getAccidentsOpened } from '@/policies/model/selectors/claims';
import { Carousel } from '@/ui/blocks/Carousel';
import { Shimmer } from '@/ui/loading/Shimmer';
import { Heading } from '@/ui/text/Heading';
import { colors, fonts, getView } from '@/ui/theme';
import { CARD_HEIGHT, OpenAccidentCard } from './OpenAccidentCard';

/** Space between two cards. */
const GAP = 16;

interface Props {
  accidents: AccidentModel[];
  /** Width of the column that contains the carousel. */
  width: number;
}

const Cards = ({ accidents, width }: Props) => {
  const [activeItemIndex, setActiveItemIndex] = useState(0);

  return (
    <Carousel
      activeItemIndex={activeItemIndex}
      containerStyle={styles.carousel}
      data={accidents}
      height={CARD_HEIGHT}
      onSnapToItem={setActiveItemIndex}
      renderItem={({ item }) => (
        <View style={styles.item}>
          <OpenAccidentCard accident={item} />
        </View>
      )}
      width={width + 2 * GAP}
    />
  );
};

/** Open claims of the open policy. */
export const OpenAccidentsCarousel = () => {
  const { t } = useLocalization();
  const { loading, data: accidents } = useAppSelector(getAccidentsOpened);
  const [width, setWidth] = useState(0);
  if (!loading && !accidents) return null;

  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.section}>
      <Heading style={styles.title}>{t('insurances.updates')}</Heading>
      {accidents && width > 0 ? (
        <Cards accidents={accidents} width={width} />
      ) : (
        <Shimmer style={styles.loader} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  section: { rowGap: 16 },
  title: { color: colors.blue_corvena, fontFamily: fonts.bold, fontSize: fonts.h4Size },
  carousel: { marginHorizontal: -GAP },
  item: { paddingHorizontal: GAP },
  loader: { ...getView().shadow, height: CARD_HEIGHT, borderRadius: 8 },
});
