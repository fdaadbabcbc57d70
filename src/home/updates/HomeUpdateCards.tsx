import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { useLocalization } from '@/core/texts/useLocalization';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { getView } from '@/ui/theme';
import { TourStop } from '@/ui/tour/TourStop';
import { useTour } from '@/ui/tour/useTour';
import { BlockTitle } from '../BlockTitle';
import { LoopingCarousel } from './LoopingCarousel';
import { getUpdateKey, isLoyalty, type UpdateCard } from './updateCard';
import { UpdateCardView } from './UpdateCardView';

const steps = ['homeTutorialLoyaltyStep'] as const;

interface Props {
  cards?: UpdateCard[];
  width: number;
}

export const HomeUpdateCards = memo(function HomeUpdateCards({ cards, width }: Props) {
  const { t } = useLocalization();
  const { isTabletView } = useFluidLayout();
  const tour = useTour('home', { steps, isDrawn: !!cards });
  const styles = getStyles(isTabletView);
  if (cards?.length === 0) return null;

  return (
    <View>
      {!isTabletView && <BlockTitle text={t('common.homepage.yourUpdates')} />}
      <LoopingCarousel
        height={230}
        items={cards}
        keyExtractor={getUpdateKey}
        renderItem={(card, isInView) => {
          const view = <UpdateCardView card={card} />;
          const isPointedAt = isInView && card === cards?.[0] && isLoyalty(card);
          return (
            <View style={styles.page}>
              {isPointedAt ? (
                <TourStop steps={steps} tour={tour}>
                  {view}
                </TourStop>
              ) : (
                view
              )}
            </View>
          );
        }}
        width={width}
      />
    </View>
  );
});

const getStyles = getMemoizedComponentStyles((isTablet: boolean) =>
  StyleSheet.create({
    page: { paddingHorizontal: getView(isTablet).paddingCorner, paddingVertical: 8 },
  }),
);
