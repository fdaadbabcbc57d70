import { formatNumber } from '@/core/formatters/amounts';
import { useLocalization } from '@/core/texts/useLocalization';
import { gradientTextStyles } from '@/home/cards/gradientTextStyles';
import { PointsProgress } from '@/home/cards/PointsProgress';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme';
import type { LoyaltyCatalogPointsModel } from '../models/loyaltyCatalogPoints';
import { LoyaltyCard } from './LoyaltyCard';

interface Props {
  model: LoyaltyCatalogPointsModel;
  onPress: () => void;
}

/** The customer's points and the progress towards the next prize. */
export const LoyaltyCatalogPointsCard = ({ model, onPress }: Props) => {
  const { accumulatedPoints, giftPoints, isPointsEnough, progress } = model;
  const { t } = useLocalization();
  const title = t('loyalties.catalog_points');
  const prize = isPointsEnough
    ? [t('loyalties.collect_prize')]
    : [t('loyalties.missing_points_prize'), formatNumber(giftPoints)];
  const points = formatNumber(accumulatedPoints);
  const unit = t('loyalties.points');
  const label = [
    t('accessibility.scrollable_element'),
    title,
    t('loyalties.you_accumulated'),
    points,
    unit,
    ...prize,
  ];

  return (
    <LoyaltyCard
      accessibilityLabel={label.join(' ')}
      gradient={isPointsEnough ? colors.YELLOW_GRADIENT : colors.BLUE_GRADIENT}
      onPress={onPress}
      title={title}
    >
      <PointsProgress points={points} progress={progress} unit={unit}>
        <Text style={gradientTextStyles.text}>
          {prize[0]} <Text style={gradientTextStyles.bold}>{prize[1]}</Text>
        </Text>
      </PointsProgress>
    </LoyaltyCard>
  );
};
