import type { ReactElement } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GradientAmountBox } from '@/ui/blocks/GradientAmountBox';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { Text } from '@/ui/text/Text';
import { colors, fonts, getView } from '@/ui/theme';

interface Props {
  title: string;
  price?: string;
  description?: string | ReactElement;
  gradient?: 'YELLOW' | 'BLUE';
  /** Without a title there is no button. */
  buttonTitle?: string;
  buttonStyle?: StyleProp<ViewStyle>;
  accessibilityHint?: string;
  onPress?: () => void;
}

/** A premium with its description. */
export const RenewalPriceBox = ({
  title,
  price,
  description,
  gradient = 'YELLOW',
  buttonTitle,
  buttonStyle,
  accessibilityHint,
  onPress,
}: Props) => (
  <View style={[getView().shadow, styles.card]}>
    <GradientAmountBox
      colors={colors[`${gradient}_GRADIENT`]}
      euro={price}
      style={(description || buttonTitle) && styles.squareBelow}
      title={title}
    />
    {!!description && (
      <View style={styles.description}>
        {typeof description === 'string' ? <Text style={styles.text}>{description}</Text> : description}
      </View>
    )}
    {!!buttonTitle && (
      <View style={styles.button}>
        <CustomButton
          accessibilityHint={accessibilityHint}
          buttonStyle={buttonStyle}
          onPress={onPress}
          title={buttonTitle}
        />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  card: { borderRadius: 8, backgroundColor: colors.white },
  squareBelow: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  description: { padding: 16 },
  text: { color: colors.black, fontFamily: fonts.regular, fontSize: fonts.h6Size },
  button: { padding: 16, paddingTop: 0 },
});
