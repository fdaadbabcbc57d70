import { Image, StyleSheet, View } from 'react-native';
import { Images } from '@/ui/images';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { Text } from '@/ui/text/Text';
import { colors, fonts, getView } from '@/ui/theme';
import type { getTopSectionInfo, InfoRow } from './cardInfo';

interface Props {
  info: ReturnType<typeof getTopSectionInfo>;
  isOnBlue?: boolean;
}

/** Labels and values in two columns, or in one column with large fonts. */
export const InfoColumns = ({ info, isOnBlue = false }: Props) => {
  const { isFontScaling } = useFluidLayout();
  const colour = isOnBlue && styles.white;

  const renderRow = ({ label, value, hasIcon }: InfoRow) => (
    <View accessible accessibilityLabel={`${label}: ${value || '-'}`} key={label}>
      <Text maxFontSizeMultiplier={maxTitleFontScale} style={[styles.label, colour]}>
        {label}
      </Text>
      <View style={styles.value}>
        <Text maxFontSizeMultiplier={maxTitleFontScale} style={[styles.text, colour]}>
          {value || '-'}
        </Text>
        {hasIcon && <Image source={Images.ic_check_blue} style={styles.check} />}
      </View>
    </View>
  );

  return (
    <View style={isFontScaling ? styles.column : styles.columns}>
      {Object.values(info).map((rows, index) => (
        <View key={index} style={[styles.column, !isFontScaling && styles.half]}>
          {rows.map(renderRow)}
        </View>
      ))}
    </View>
  );
};

const { spacingNormal } = getView();

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', columnGap: spacingNormal },
  column: { rowGap: spacingNormal },
  half: { flex: 1 },
  label: { color: colors.bk6, fontFamily: fonts.regular, fontSize: fonts.defaultSize },
  value: { flexDirection: 'row', alignItems: 'center', columnGap: 4 },
  text: { flexShrink: 1, color: colors.ultraDarkGray, fontFamily: fonts.bold, fontSize: fonts.h5Size },
  white: { color: colors.white },
  check: { width: 16, height: 16, resizeMode: 'contain' },
});
