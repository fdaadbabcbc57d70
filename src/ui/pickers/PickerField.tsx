/*
 * Draws a pressable box with a title above a value and an icon beside them. It keeps no state:
 * `isOpen` and `value` come from the caller, and a press only calls `onPress`. The caller's styles
 * come last in each list, so they override even the looks of the open and the disabled field.
 */
import {
  type AccessibilityRole,
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Touchable } from '@/ui/press/Touchable';
import { Text } from '@/ui/text/Text';
import { field } from '@/ui/inputs/field.styles';
import { useFieldTextStyles } from '@/ui/inputs/fieldTextStyles';
import { colors } from '@/ui/theme';

/**
 * Pickers built on this field extend their own props with these and pass them on.
 */
export interface PickerFieldStyles {
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  valueStyle?: StyleProp<TextStyle>;
}

interface Props extends PickerFieldStyles {
  title: string;
  value: string;
  icon: ImageSourcePropType;
  iconStyle?: StyleProp<ImageStyle>;
  /** Ignores the system's font scale for the value. */
  hasFixedValue?: boolean;
  /** Lines of the value. */
  numberOfLines?: number;
  disabled?: boolean;
  /**
   * Controls both the focused look and the expanded state for screen readers.
   */
  isOpen?: boolean;
  accessibilityRole?: AccessibilityRole;
  onPress: () => void;
}

/** Looks like a text field and opens a picker. */
export const PickerField = ({
  title,
  value,
  icon,
  iconStyle,
  hasFixedValue,
  numberOfLines = 1,
  disabled,
  isOpen = false,
  accessibilityRole,
  onPress,
  ...own
}: Props) => {
  const texts = useFieldTextStyles();
  // Title and value form one label, such as "Conducente -", so that a screen reader announces them
  // together.
  return (
    <Touchable
      accessibilityLabel={`${title} ${value}`}
      accessibilityRole={accessibilityRole}
      accessibilityState={{ expanded: isOpen }}
      disabled={disabled}
      style={[field.box, styles.row, isOpen && field.focused, disabled && field.disabled, own.style]}
      onPress={onPress}
    >
      <View style={styles.texts}>
        <Text style={[texts.title, styles.title, own.titleStyle]}>{title}</Text>
        <Text
          allowFontScaling={!hasFixedValue}
          numberOfLines={numberOfLines}
          style={[texts.value, disabled && field.disabledValue, own.valueStyle]}
        >
          {value}
        </Text>
      </View>
      <Image source={icon} style={[styles.icon, iconStyle]} />
    </Touchable>
  );
};

/**
 * Used with opposite signs: the icon keeps a distance of 16 from the value, while the title takes
 * these 16 back and reaches up to the icon. Both have to change together.
 */
const ICON_MARGIN = 16;

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', justifyContent: 'flex-start' },
  // Keeps the titles of neighbouring fields aligned if one has a longer value.
  texts: { alignSelf: 'flex-start', flex: 1 },
  // Extends the title over the gap before the icon.
  title: { marginRight: -ICON_MARGIN },
  icon: { height: 20, marginLeft: ICON_MARGIN, resizeMode: 'contain', tintColor: colors.bk1, width: 20 },
});
