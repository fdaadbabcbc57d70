import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { TourTooltip } from '@/ui/tour/TourTooltip';
import { BlockTitle } from '../BlockTitle';
import { type Half, LoopingCarousel } from './LoopingCarousel';
import { getUpdateKey, isLoyalty, type UpdateCard } from './updateCard';
import { UpdateCardView } from './UpdateCardView';
import { loyaltySteps, useLoyaltyTour } from './useLoyaltyTour';

interface Props {
  cards?: UpdateCard[];
  half?: Half;
}

export const HomeUpdateCards = memo(function HomeUpdateCards({ cards, half }: Props) {
  const { t } = useLocalization();
  const { isTabletView } = useFluidLayout();
  const tour = useLoyaltyTour(cards);
  if (cards?.length === 0) return null;

  return (
    <View style={isTabletView && styles.untitled}>
      {!isTabletView && <BlockTitle text={t('common.homepage.yourUpdates')} />}
      <LoopingCarousel
        half={half}
        height={230}
        items={cards}
        keyExtractor={getUpdateKey}
        renderItem={(card, isInView) => (
          <View style={styles.card}>
            <TourTooltip
              steps={isInView && card === cards?.[0] && isLoyalty(card) ? loyaltySteps : []}
              tour={tour}
            >
              <UpdateCardView card={card} />
            </TourTooltip>
          </View>
        )}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  /** Aligns the cards with the notifications beside them. */
  untitled: { marginTop: 2 },
  card: { paddingVertical: 8 },
});
