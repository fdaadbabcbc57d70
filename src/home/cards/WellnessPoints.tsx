import { StyleSheet, View } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { ProgressBar } from '@/ui/flow/ProgressBar';
import { HighlightedText } from '@/ui/text/HighlightedText';
import { largestTitle } from '@/ui/text/growth';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';

interface Props {
  points: number;
  totalPoints: number;
}

/** How far the customer is on his way to the discount. */
export const WellnessPoints = ({ points, totalPoints }: Props) => {
  const { t } = useLocalization();
  const missing = Math.round(totalPoints - points);

  return (
    <View>
      <Text maxFontSizeMultiplier={largestTitle} style={styles.text}>
        {t('loyalties.you_accumulated')}
      </Text>
      <Text maxFontSizeMultiplier={largestTitle} style={styles.text}>
        <Text style={styles.points}>{Math.round(points)}</Text> {t('common.wellness.movePoints')}
      </Text>
      {points > totalPoints ? (
        <Text maxFontSizeMultiplier={largestTitle} style={styles.text}>
          {t('common.wellness.achievementAchieve')}
        </Text>
      ) : (
        <HighlightedText
          style={styles.text}
          text={`${t('common.wellness.remainedPoints')}: **${missing}**`}
        />
      )}
      <ProgressBar
        borderRadius={7}
        color={colors.white}
        height={7}
        progress={points >= totalPoints ? 1 : points / totalPoints}
        style={styles.bar}
        unfilledColor="rgba(0, 0, 0, 0.1)"
      />
    </View>
  );
};

const styles = StyleSheet.create({
  text: { color: colors.white, fontFamily: fonts.regular, fontSize: fonts.h6Size },
  points: { fontFamily: fonts.bold, fontSize: fonts.h2Size, lineHeight: 34 },
  bar: { marginTop: 8 },
});
