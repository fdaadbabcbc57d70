/*
 * Shows time slots under a header, either as a plain list or split into two halves of the day with
 * a switch between them. The half comes from the customer's last press or, before that, from the
 * first half that has slots. It selects the slots to show and is also reported with a picked slot.
 * The only state is that press; loading, closing and storing the picked slot are left to the
 * caller.
 */
import { useState } from 'react';
import {
  ActivityIndicator,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { Touchable } from '@/ui/press/Touchable';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';
import { PickerHeader } from './PickerHeader';
import type { TimeSlots } from './timeSlots';

interface Props<Id extends string> {
  id: Id;
  title: string;
  hourRanges: TimeSlots;
  hours?: readonly string[];
  /** Shows the plain list of `hours`, without morning and afternoon. */
  showOnlyList?: boolean;
  /**
   * While true, a spinner replaces the slots and the empty text; the header and the switch stay
   * usable.
   */
  onLoad?: boolean;
  emptyText?: string;
  style?: StyleProp<ViewStyle>;
  /**
   * `isMorning` tells which half was shown, not what the slot says; in the plain list it is true
   * for every slot.
   */
  timeSelection: (id: Id, slot: string, isMorning: boolean) => void;
  close: () => void;
}

/**
 * The names are keys of `TimeSlots` and endings of text keys, and their order decides which half
 * is preferred if both have slots.
 */
const parts = ['morning', 'afternoon'] as const;
type Part = (typeof parts)[number];

/**
 * Shared with the styles, as are `GAP` and `PADDING`, so that the calculated height matches the
 * layout while each slot fits on one line.
 */
const SLOT = 44;
const GAP = 8;
const PADDING = 16;
/**
 * Up to four slots per half give a height of 4 * (44 + 8) - 8 + 2 * 16 = 232; six in the longer
 * half give 336.
 */
const MIN_ROWS = 4;

/** Fits the longer half of the day, so that the panel keeps its height when the customer switches. */
const heightFor = ({ morning, afternoon }: TimeSlots) =>
  Math.max(morning.length, afternoon.length, MIN_ROWS) * (SLOT + GAP) - GAP + 2 * PADDING;

export const TimeSlotList = <Id extends string>({
  id,
  title,
  hourRanges,
  hours = [],
  showOnlyList = false,
  onLoad = false,
  emptyText,
  style,
  timeSelection,
  close,
}: Props<Id>) => {
  const { t } = useLocalization();
  // Undefined until the customer presses the switch. Storing a default here would fix the half
  // before late slots have arrived.
  const [chosen, setChosen] = useState<Part>();
  const firstFree = parts.find((name) => hourRanges[name].length > 0);
  // A pressed half wins even if it is empty; its empty text is shown then. If both halves are
  // empty, this falls back to the morning.
  const part = showOnlyList ? 'morning' : (chosen ?? firstFree ?? 'morning');
  const slots = showOnlyList ? hours : hourRanges[part];
  // Spinner and slots get the same minimum height. In the plain list this is false, which a style
  // list ignores.
  const room = !showOnlyList && { minHeight: heightFor(hourRanges) };

  // Slots are their own keys, so a list must not contain the same text twice.
  return (
    <View style={[showOnlyList ? styles.listPanel : styles.panel, style]}>
      <PickerHeader title={title} close={close} />
      {!showOnlyList && (
        <View style={styles.switch}>
          {parts.map((name) => (
            <Touchable
              key={name}
              accessibilityState={{ selected: name === part }}
              style={[styles.part, name === part && styles.activePart]}
              onPress={() => setChosen(name)}
            >
              <Text
                maxFontSizeMultiplier={maxTitleFontScale}
                style={[styles.partName, name === part && styles.activePartName]}
              >
                {t(`common.${name}`)}
              </Text>
            </Touchable>
          ))}
        </View>
      )}
      {onLoad ? (
        <ActivityIndicator size="large" color={colors.blue_web} style={[styles.spinner, room]} />
      ) : (
        <ScrollView contentContainerStyle={[styles.slots, room]}>
          {slots.length === 0 && <Text style={styles.empty}>{emptyText}</Text>}
          {slots.map((slot) => (
            <Touchable
              key={slot}
              style={styles.slot}
              onPress={() => timeSelection(id, slot, part === 'morning')}
            >
              <Text style={styles.slotText}>{slot}</Text>
            </Touchable>
          ))}
        </ScrollView>
      )}
    </View>
  );
};

/**
 * Beyond 600 the split panel stops growing and its slots scroll.
 */
const styles = StyleSheet.create({
  panel: { flexShrink: 1, maxHeight: 600 },
  listPanel: { flexShrink: 1, minHeight: 215 },
  switch: { flexDirection: 'row', gap: 8, padding: 16, paddingBottom: 0 },
  part: {
    alignItems: 'center',
    borderColor: colors.blue_web,
    borderRadius: 6,
    borderWidth: 1,
    flex: 1,
    justifyContent: 'center',
    minHeight: 44,
  },
  activePart: { backgroundColor: colors.blue_web },
  partName: { color: colors.blue_web, fontFamily: fonts.bold, fontSize: fonts.h6Size },
  activePartName: { color: colors.white },
  spinner: { flexGrow: 1 },
  slots: { gap: GAP, padding: PADDING },
  empty: {
    color: colors.bk5,
    fontFamily: fonts.regular,
    fontSize: fonts.h5Size,
    padding: 16,
    textAlign: 'center',
  },
  slot: {
    alignItems: 'center',
    backgroundColor: colors.bk2,
    borderRadius: 8,
    justifyContent: 'center',
    minHeight: SLOT,
    padding: 8,
  },
  slotText: { color: colors.blue_web, fontFamily: fonts.bold, fontSize: fonts.h6Size, textAlign: 'center' },
});
