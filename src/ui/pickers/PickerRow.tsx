/*
 * Draws one selectable row, whose spoken label, text colour and check mark all follow from
 * `isActive`.
 */
import { StyleSheet } from 'react-native';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { useLocalization } from '@/core/texts/useLocalization';
import { joinHint } from '@/ui/accessibility/joinHint';
import { CheckMark } from '@/ui/blocks/CheckMark';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { Touchable } from '@/ui/press/Touchable';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';

interface Props {
  label: string;
  /**
   * Held by the caller: a press only calls `onPress`, and the row looks the same until a new value
   * arrives here.
   */
  isActive: boolean;
  onPress: () => void;
}

export const PickerRow = ({ label, isActive, onPress }: Props) => {
  const { t } = useLocalization();
  const { isTabletDevice } = useFluidLayout();
  const styles = getStyles(isTabletDevice);

  // The state is part of the label: "Mai selezionato" if active, otherwise "Mai" with a trailing
  // space.
  return (
    <Touchable
      accessibilityHint={joinHint(t('accessibility.to_select'), label)}
      accessibilityLabel={`${label} ${isActive ? t('accessibility.selected') : ''}`}
      onPress={onPress}
      style={styles.row}
    >
      <Text style={[styles.label, isActive && styles.active]}>{label}</Text>
      <CheckMark isChecked={isActive} />
    </Touchable>
  );
};

/**
 * The styles depend on nothing but the device flag. The height is a minimum, so a label that wraps
 * enlarges the row instead of being cut off.
 */
const getStyles = getMemoizedComponentStyles((isTabletDevice: boolean) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      columnGap: 16,
      minHeight: 59,
      padding: 8,
      borderRadius: 4,
      // Inside the row: the list would clip a focus ring around it.
      outlineOffset: -2,
    },
    label: {
      flex: 1,
      color: colors.ultraDarkGray,
      fontFamily: fonts.bold,
      fontSize: isTabletDevice ? fonts.h3Size : fonts.h6Size,
    },
    active: { color: colors.blue_web },
  }),
);
