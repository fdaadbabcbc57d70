import { useLocalization } from '@/core/texts/useLocalization';
import { ProgressBar } from '@/ui/flow/ProgressBar';
import { largestTitle } from '@/ui/text/growth';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme';
import type { LoyaltyCatalogPointsModel } from '../models/loyaltyCatalogPoints';
import { LoyaltyCard } from './LoyaltyCard';
import { styles } from './loyaltyCard.styles';

interface Props {
  model: LoyaltyCatalogPointsModel;
  onPress: () => void;
}

/** How many points the customer has, and how far it is to the next prize. */
export const LoyaltyCatalogPointsCard = ({ model, onPress }: Props) => {
  const { accumulatedPoints, giftPoints, isPointsEnough, progress } = model;
  const { t } = useLocalization();
  const title = t('loyalties.catalog_points');
  const prize = isPointsEnough
    ? [t('loyalties.collect_prize')]
    : [t('loyalties.missing_points_prize'), String(giftPoints)];
  const points = [t('loyalties.you_accumulated'), String(accumulatedPoints), t('loyalties.points')];

  return (
    <LoyaltyCard
      accessibilityLabel={[t('accessibility.scrollable_element'), title, ...points, ...prize].join(' ')}
      gradient={isPointsEnough ? colors.YELLOW_GRADIENT : colors.BLUE_GRADIENT}
      onPress={onPress}
      title={title}
    >
      <Text maxFontSizeMultiplier={largestTitle} style={styles.text}>
        {points[0]}
      </Text>
      <Text maxFontSizeMultiplier={largestTitle} style={styles.text}>
        <Text style={styles.large}>{points[1]}</Text> {points[2]}
      </Text>
      <Text maxFontSizeMultiplier={largestTitle} style={styles.text}>
        {prize[0]} <Text style={styles.bold}>{prize[1]}</Text>
      </Text>
      <ProgressBar
        borderRadius={7}
        color={colors.white}
        height={7}
        progress={progress}
        style={styles.bar}
        unfilledColor="rgba(0, 0, 0, 0.1)"
      />
    </LoyaltyCard>
  );
};
