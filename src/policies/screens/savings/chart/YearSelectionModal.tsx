/*
 * Shows years in a grid of three columns inside a modal window and reports the one that is tapped.
 * The modal passes everything except its title, visibility and closing handler on to the grid.
 * After a short delay the grid scrolls to the row of the selected year. A tap doesn't close the
 * window: that is up to the parent.
 */
import { useEffect, useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { PickerHeader } from '@/ui/pickers/PickerHeader';
import { PickerWindow } from '@/ui/pickers/PickerWindow';
import { Touchable } from '@/ui/press/Touchable';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';

interface GridProps {
  data: readonly number[];
  selectedYear: number;
  onYearSelected: (year: number) => void;
}

interface Props extends GridProps {
  title: string;
  isVisible: boolean;
  onClose: () => void;
}

const COLUMNS = 3;
/**
 * Shared by the cell style and `getItemLayout`. If the two differed, the computed offsets would no
 * longer match the rows, and the scroll would miss the selected year.
 */
const ROW_HEIGHT = 50;
const ARRIVAL = 150;

const YearGrid = ({ data, selectedYear, onYearSelected }: GridProps) => {
  const list = useRef<FlatList<number>>(null);

  useEffect(() => {
    // A year that isn't in the list gives -1, and the grid then stays at the top. This includes 0,
    // the value for no selection, as long as the data holds no 0.
    const index = data.indexOf(selectedYear);
    if (index < 0) return;
    // With several columns the list counts rows, not years. The year at index 7 is in row 7 / 3,
    // rounded down to 2, which starts at offset 100.
    const timer = setTimeout(
      () => list.current?.scrollToIndex({ index: Math.floor(index / COLUMNS), viewPosition: 0.5 }),
      ARRIVAL,
    );
    // Cancels a pending scroll if the grid goes away or its years or selection change first.
    return () => clearTimeout(timer);
  }, [data, selectedYear]);

  return (
    <FlatList
      contentContainerStyle={styles.years}
      data={data}
      getItemLayout={(_, row) => ({ index: row, length: ROW_HEIGHT, offset: row * ROW_HEIGHT })}
      keyExtractor={String}
      numColumns={COLUMNS}
      ref={list}
      renderItem={({ item: year }) => {
        const isSelected = year === selectedYear;
        return (
          <Touchable
            accessibilityLabel={String(year)}
            accessibilityState={{ selected: isSelected }}
            onPress={() => onYearSelected(year)}
            style={styles.cell}
          >
            <View style={[styles.year, isSelected && styles.selected]}>
              <Text
                maxFontSizeMultiplier={maxTitleFontScale}
                style={[styles.text, isSelected && styles.white]}
              >
                {year}
              </Text>
            </View>
          </Touchable>
        );
      }}
      style={styles.list}
    />
  );
};

export const YearSelectionModal = ({ title, isVisible, onClose, ...years }: Props) => (
  <PickerWindow isVisible={isVisible} onClose={onClose}>
    <PickerHeader close={onClose} title={title} />
    <YearGrid {...years} />
  </PickerWindow>
);

const styles = StyleSheet.create({
  list: { flexGrow: 0, maxHeight: 340 },
  years: { paddingBottom: 8 },
  cell: {
    width: `${100 / COLUMNS}%`,
    height: ROW_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    // Keeps the focus ring inside the option: the list would cut it off.
    outlineOffset: -2,
  },
  year: { width: 66, height: 44, alignItems: 'center', justifyContent: 'center', borderRadius: 6 },
  selected: { backgroundColor: colors.blue_web },
  text: { color: colors.black, fontFamily: fonts.regular, fontSize: fonts.h5Size },
  white: { color: colors.white, fontFamily: fonts.bold },
});
