import { StyleSheet, View } from 'react-native';
import { CopyField } from '@/ui/blocks/CopyField';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';

interface Props {
  label: string;
  value?: string;
  /** How the value is shown, if other than it is copied. */
  shown?: string;
  /** Stands for a missing value, and isn't copied. */
  missing?: string;
  numLines: number;
  description?: string;
  onCopy: () => void;
}

/** What the customer's bank wants to know of a transfer. */
export const TransferField = ({ label, value, shown, missing, numLines, description, onCopy }: Props) => (
  <View style={styles.field}>
    <Text style={styles.label}>{label}:</Text>
    {value ? (
      <CopyField
        description={description}
        field={value}
        label={shown ?? value}
        numLines={numLines}
        onPress={onCopy}
      />
    ) : (
      <Text style={styles.missing}>{missing}</Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  field: { rowGap: 4 },
  label: { color: colors.black, fontFamily: fonts.regular, fontSize: fonts.h6Size },
  missing: { color: colors.bk6, fontFamily: fonts.bold, fontSize: fonts.h5Size },
});
