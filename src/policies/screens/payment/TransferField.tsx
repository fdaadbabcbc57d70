import { StyleSheet, View } from 'react-native';
import { CopyField } from '@/ui/blocks/CopyField';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';

interface Props {
  label: string;
  value?: string;
  /** Text to show, if it differs from the copied value. */
  shown?: string;
  /** Text to show if `value` is missing. It can't be copied. */
  missing?: string;
  numLines: number;
  description?: string;
  onCopy: () => void;
}

/** A field of the transfer that the customer can copy for their bank. */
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
