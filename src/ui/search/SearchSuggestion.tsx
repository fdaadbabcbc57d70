import { Image, StyleSheet, View } from 'react-native';
import { Images } from '@/ui/images';
import { Touchable } from '@/ui/press/Touchable';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';
import { splitAtMatches } from './matches';
import type { SearchItem } from './searchProps';

interface Props {
  item: SearchItem;
  /** Highlighted in the label. */
  searched?: string;
  onPress: () => void;
}

export const SearchSuggestion = ({ item: { label, isFavorite }, searched, onPress }: Props) => (
  <Touchable accessibilityLabel={label} style={styles.row} onPress={onPress}>
    <Text style={styles.label}>
      {splitAtMatches(label, searched).map((piece, index) => (
        <Text key={index} style={index % 2 === 1 && styles.match}>
          {piece}
        </Text>
      ))}
    </Text>
    {isFavorite && (
      <View>
        <Image source={Images.ic_favorite} style={styles.favorite} />
      </View>
    )}
  </Touchable>
);

const styles = StyleSheet.create({
  // Inside the row: the list would clip a focus ring around it.
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    borderRadius: 4,
    minHeight: 48,
    outlineOffset: -2,
    padding: 8,
  },
  label: { color: colors.bk5, flex: 1, fontFamily: fonts.regular, fontSize: fonts.h6Size },
  match: { color: colors.blue_web },
  favorite: { height: 20, marginLeft: 16, resizeMode: 'contain', width: 20 },
});
