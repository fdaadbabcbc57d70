import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { InsuranceButtonModel } from '@/policies/model/cards/insuranceButton';
import { CardInfo } from '@/ui/blocks/CardInfo';
import { colors, fonts } from '@/ui/theme';
import { InsuranceButton } from './InsuranceButton';

interface Props {
  button: InsuranceButtonModel;
  /** True if the policy expires soon. */
  isWarning: boolean;
  onPress?: (button: InsuranceButtonModel) => void;
  style?: StyleProp<ViewStyle>;
}

/** The next action due for a policy, with its due date and button. */
export const PolicyAction = ({ button, isWarning, onPress, style }: Props) => {
  const color = isWarning ? colors.yellow : colors.blue_web;

  return (
    <View style={[styles.row, style]}>
      <CardInfo
        description={button.description}
        style={styles.half}
        title={button.title}
        titleStyle={[styles.title, { color }]}
      />
      <View style={styles.half}>
        <InsuranceButton backgroundColor={color} button={button} onPress={onPress} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 16 },
  half: { flex: 1 },
  title: { fontFamily: fonts.bold },
});
