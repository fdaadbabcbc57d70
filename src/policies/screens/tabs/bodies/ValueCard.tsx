import { StyleSheet, View } from 'react-native';
import { CardInfo } from '@/ui/blocks/CardInfo';
import { colors, fonts, getView } from '@/ui/theme';
import { Text } from '@/ui/text/Text';

interface Props {
  title?: string;
  rows: readonly { label?: string; value?: string; loading?: boolean }[];
  /** Shows the values without adding a currency sign. */
  noMoneyCurrency?: boolean;
}

/** Rows with a label and a value. */
export const ValueCard = ({ title, rows, noMoneyCurrency }: Props) => {
  if (!rows.length) return null;

  return (
    <View style={styles.card}>
      {!!title && (
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
      )}
      {rows.map(({ label, value, loading }, index) => (
        <View key={index} style={index > 0 && styles.line}>
          <CardInfo
            description={value}
            descriptionContainerStyle={styles.value}
            descriptionStyle={styles.text}
            loaderContainerStyle={styles.loader}
            noMoneyCurrency={noMoneyCurrency}
            onLoad={loading}
            style={!loading && styles.row}
            title={label}
            titleStyle={styles.label}
          />
        </View>
      ))}
    </View>
  );
};

const { shadow, spacingNormal } = getView();

const styles = StyleSheet.create({
  card: { ...shadow, paddingHorizontal: spacingNormal, borderRadius: 8, backgroundColor: colors.white },
  title: {
    paddingTop: spacingNormal,
    color: colors.blue_corvena,
    fontFamily: fonts.bold,
    fontSize: fonts.h5Size,
  },
  line: { borderTopWidth: 1, borderTopColor: colors.grayBorder },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: spacingNormal, paddingVertical: 12 },
  loader: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: 14 },
  label: { flexShrink: 1, maxWidth: '50%' },
  value: { flex: 1 },
  text: { textAlign: 'right' },
});
