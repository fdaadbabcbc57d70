import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { Text } from '@/ui/text/Text';
import { fonts, greyText } from '@/ui/theme';

interface Props {
  number: string;
  numberStyle?: StyleProp<TextStyle>;
}

export const PolicyNumber = ({ number, numberStyle }: Props) => {
  const { t } = useLocalization();

  return (
    <Text maxFontSizeMultiplier={maxTitleFontScale} style={greyText}>
      {`${t('insurances.insurance_number')} `}
      <Text style={[styles.number, numberStyle]}>{number}</Text>
    </Text>
  );
};

const styles = StyleSheet.create({
  number: { fontFamily: fonts.bold },
});
