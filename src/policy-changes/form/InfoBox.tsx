/*
 * Shows a grey box with a description, in which parts can be bold, between an optional title and
 * an optional note.
 */
import { StyleSheet, View } from 'react-native';
import { HighlightedText } from '@/ui/text/HighlightedText';
import { Text } from '@/ui/text/Text';
import { colors, fonts, getView } from '@/ui/theme';

interface Props {
  /**
   * Left out when undefined. An empty string still renders its text element, which takes part in
   * the row gap.
   */
  title?: string;
  /** Text between double asterisks is bold. */
  description: string;
  note?: string;
}

/** Information to read before confirming. */
export const InfoBox = ({ title, description, note }: Props) => (
  <View style={styles.box}>
    {title !== undefined && <Text style={styles.title}>{title}</Text>}
    <HighlightedText style={styles.description} text={description} />
    {note !== undefined && <Text style={styles.note}>{note}</Text>}
  </View>
);

/**
 * Read once when the module loads, so the styles below are shared by the boxes and aren't
 * recomputed on render.
 */
const { spacingSmall, spacingNormal } = getView();

const styles = StyleSheet.create({
  box: {
    rowGap: 8,
    paddingHorizontal: spacingNormal,
    paddingVertical: 11,
    borderRadius: spacingSmall,
    backgroundColor: colors.bannerGray,
  },
  title: { color: colors.black, fontFamily: fonts.bold, fontSize: fonts.h5Size },
  description: { fontSize: fonts.h6Size, lineHeight: 28 },
  note: { color: colors.black, fontFamily: fonts.regular, fontSize: fonts.h6Size },
});
