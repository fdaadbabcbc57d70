import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { ProgressBar } from '@/ui/flow/ProgressBar';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme';
import { gradientTextStyles } from './gradientTextStyles';

interface Props {
  /** Formatted, such as "1.234". */
  points: string;
  unit: string;
  /** From 0 to 1. */
  progress: number;
  /** Text about the points still missing. */
  children: ReactNode;
}

/** Points that the customer has collected, with the progress towards the reward. */
export const PointsProgress = ({ points, unit, progress, children }: Props) => {
  const { t } = useLocalization();

  return (
    <View>
      <Text style={gradientTextStyles.text}>{t('loyalties.you_accumulated')}</Text>
      <Text style={gradientTextStyles.text}>
        <Text style={gradientTextStyles.large}>{points}</Text> {unit}
      </Text>
      {children}
      <ProgressBar
        borderRadius={7}
        color={colors.white}
        height={7}
        progress={progress}
        style={styles.bar}
        unfilledColor="rgba(0, 0, 0, 0.1)"
      />
    </View>
  );
};

const styles = StyleSheet.create({ bar: { marginTop: 8 } });
