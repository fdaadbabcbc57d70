import { Image, StyleSheet, View } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { Images } from '@/ui/images';
import { useFieldTextStyles } from '@/ui/inputs/fieldTextStyles';
import { Touchable } from '@/ui/press/Touchable';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme';

interface CheckProps {
  label: string;
  color: string;
  isActive: boolean;
  onPress: () => void;
}

/** The colour identifies the vehicle when the column titles have scrolled out of view. */
const Check = ({ label, color, isActive, onPress }: CheckProps) => {
  const { t } = useLocalization();
  return (
    <Touchable
      accessibilityLabel={isActive ? `${label} ${t('accessibility.selected')}` : label}
      activeOpacity={0.8}
      onPress={onPress}
      style={[styles.cell, styles.check, isActive && { ...styles.active, borderColor: color }]}
    >
      <View style={[styles.circle, { borderColor: color }]}>
        {isActive && <Image source={Images.ic_check_small} style={[styles.mark, { tintColor: color }]} />}
      </View>
    </Touchable>
  );
};

interface Props {
  title: string;
  /** Left and right vehicle. */
  checks: [CheckProps, CheckProps];
}

/** A circumstance of the accident, with a checkbox for each vehicle. */
export const BaremeCheckRow = ({ title, checks: [left, right] }: Props) => (
  <View style={styles.row}>
    <Check {...left} />
    <View style={[styles.cell, styles.title]}>
      <Text
        aria-hidden
        maxFontSizeMultiplier={maxTitleFontScale}
        style={[useFieldTextStyles().value, styles.text]}
      >
        {title}
      </Text>
    </View>
    <Check {...right} />
  </View>
);

const styles = StyleSheet.create({
  row: { minHeight: 52, flexDirection: 'row', columnGap: 4 },
  cell: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.bk1,
    backgroundColor: colors.white,
  },
  check: { flex: 1 },
  active: { borderWidth: 2 },
  title: { flex: 3, padding: 8, borderColor: colors.white },
  circle: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 12,
  },
  mark: { width: 16, height: 16, resizeMode: 'contain' },
  text: { textAlign: 'center' },
});
