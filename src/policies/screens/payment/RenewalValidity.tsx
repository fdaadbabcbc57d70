import { StyleSheet, View } from 'react-native';
import { isCorvenaEmployee } from '@/access/selectors';
import { useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { HighlightedText } from '@/ui/text/HighlightedText';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';

interface Props {
  /** "DD/MM/YYYY" */
  until?: string;
  /** Adds a note: the fee of the black box isn't included in the premium. */
  hasBlackBox?: boolean;
}

/** Notes below the premium of a renewal. */
export const RenewalValidity = ({ until, hasBlackBox = false }: Props) => {
  const { t } = useLocalization();
  const isEmployee = useAppSelector(isCorvenaEmployee);
  const validity = t(isEmployee ? 'insurances.renewalValidity259' : 'insurances.renewalValidity');

  return (
    <View style={styles.lines}>
      {!!until && <HighlightedText style={styles.text} text={`${validity}: **${until}**`} />}
      {hasBlackBox && <Text style={[styles.text, styles.bold]}>{t('insurances.reminderBlackBox')}</Text>}
    </View>
  );
};

const styles = StyleSheet.create({
  lines: { rowGap: 8 },
  text: { color: colors.black, fontFamily: fonts.regular, fontSize: fonts.h6Size },
  bold: { fontFamily: fonts.bold },
});
