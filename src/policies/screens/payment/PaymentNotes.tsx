import { StyleSheet } from 'react-native';
import type { TextKey } from '@/core/texts/textKey';
import { useLocalization } from '@/core/texts/useLocalization';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';

interface Props {
  notes: TextKey[];
  /** Shown in bold below the notes. */
  warning?: TextKey;
}

/** Notes to read before paying. */
export const PaymentNotes = ({ notes, warning }: Props) => {
  const { t } = useLocalization();

  return (
    <>
      {notes.map((note) => (
        <Text key={note} style={styles.note}>
          {t(note)}
        </Text>
      ))}
      {warning && <Text style={[styles.note, styles.warning]}>{t(warning)}</Text>}
    </>
  );
};

const styles = StyleSheet.create({
  note: { color: colors.black, fontFamily: fonts.regular, fontSize: fonts.h6Size },
  warning: { fontFamily: fonts.bold },
});
