import { Image, StyleSheet, View } from 'react-native';
import { formatNumber } from '@/core/formatters/amounts';
import { useLocalization } from '@/core/texts/useLocalization';
import { getProgramme } from '@/health/wellness/programme';
import { joinHint } from '@/ui/accessibility/joinHint';
import { Images } from '@/ui/images';
import { Shimmer } from '@/ui/loading/Shimmer';
import { maxFontScale } from '@/ui/text/maxFontScale';
import { HighlightedText } from '@/ui/text/HighlightedText';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';
import { CARD_HEIGHT, GradientCard } from './GradientCard';
import { gradientTextStyles } from './gradientTextStyles';
import { PointsProgress } from './PointsProgress';

interface Props {
  /** Points earned by walking, out of `totalPoints` needed for the reward. */
  points: number;
  totalPoints: number;
  /** Whether the customer takes part in the programme. */
  active: boolean;
  loading: boolean;
  /** The phone can't count steps. */
  isUnsupportedDevice: boolean;
  onPress: () => void;
}

/** Invites the customer to the programme that rewards walking, or shows their progress. */
export const WellnessCard = (props: Props) => {
  const { points, totalPoints, active, loading, isUnsupportedDevice, onPress } = props;
  const { t } = useLocalization();
  if (loading) return <Shimmer style={styles.loader} />;

  const showsPoints = active || (isUnsupportedDevice && points > 0);
  const title = t(getProgramme().name);
  const activation = t(
    isUnsupportedDevice
      ? 'common.wellness.activateServiceOnSupportedDevice'
      : 'common.wellness.activateService',
  );
  const invitation = t('common.wellness.wellnessNotActiveInfo');
  const unit = t('common.wellness.movePoints');
  const earned = formatNumber(Math.round(points));
  const missing = `${t('common.wellness.remainedPoints')}: **${formatNumber(Math.round(totalPoints - points))}**`;
  const body = showsPoints
    ? [t('loyalties.you_accumulated'), earned, unit]
    : [invitation.replaceAll('**', '')];

  return (
    <GradientCard
      accessibilityHint={joinHint(t('accessibility.navigate_to'), t('accessibility.activate_health_page'))}
      accessibilityLabel={[t('accessibility.scrollable_element'), title, activation, ...body].join(' ')}
      disabled={active || isUnsupportedDevice}
      gradient={showsPoints ? colors.BLUE_GRADIENT : colors.YELLOW_GRADIENT}
      onPress={onPress}
    >
      <Image source={Images.shoe} style={[styles.shoe, showsPoints && styles.blue]} />
      <View style={styles.header}>
        <Text style={gradientTextStyles.title}>{title}</Text>
        {!showsPoints && <Text style={gradientTextStyles.text}>{activation}</Text>}
      </View>
      {showsPoints ? (
        <PointsProgress
          points={earned}
          progress={points >= totalPoints ? 1 : points / totalPoints}
          unit={unit}
        >
          {points > totalPoints ? (
            <Text style={gradientTextStyles.text}>{t('common.wellness.achievementAchieve')}</Text>
          ) : (
            <HighlightedText
              maxFontSizeMultiplier={maxFontScale}
              style={gradientTextStyles.text}
              text={missing}
            />
          )}
        </PointsProgress>
      ) : (
        <HighlightedText style={[gradientTextStyles.text, styles.invitation]} text={invitation} />
      )}
    </GradientCard>
  );
};

const styles = StyleSheet.create({
  loader: { height: CARD_HEIGHT, borderRadius: 8 },
  shoe: { position: 'absolute', right: 0, bottom: 0, width: 130, height: 130, opacity: 0.4 },
  blue: { tintColor: colors.ultraLightBlue },
  header: { alignItems: 'flex-end' },
  invitation: { fontSize: fonts.defaultSize },
});
