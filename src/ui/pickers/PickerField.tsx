import {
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
import { colors, fonts } from '@/ui/theme';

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
  /** Keeps the value at its size whatever the system's font. */
  hasFixedValue?: boolean;
  disabled?: boolean;
  onPress: () => void;
}

/** Looks like a field and opens the sheet in which its value is chosen. */
export const PickerField = ({
  title,
  value,
  icon,
  iconStyle,
  hasFixedValue,
  disabled,
  onPress,
  ...own
}: Props) => (
  <Touchable
    accessibilityLabel={`${title} ${value}`}
    disabled={disabled}
    style={[styles.field, own.style]}
    onPress={onPress}
  >
    <View style={styles.texts}>
      <Text style={[styles.title, own.titleStyle]}>{title}</Text>
      <Text allowFontScaling={!hasFixedValue} style={[styles.value, own.valueStyle]}>
        {value}
      </Text>
    </View>
    <Image source={icon} style={[styles.icon, iconStyle]} />
    {disabled && <View style={styles.veil} />}
  </Touchable>
);

const styles = StyleSheet.create({
  field: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderColor: colors.bk1,
    borderRadius: 4,
    borderWidth: 1,
    flexDirection: 'row',
    minHeight: 56,
    overflow: 'hidden',
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  texts: { flex: 1 },
  title: { color: colors.bk6, fontFamily: fonts.regular, fontSize: fonts.smallerSize },
  value: { color: colors.black, fontFamily: fonts.bold, fontSize: fonts.h6Size },
  icon: { height: 20, marginLeft: 16, resizeMode: 'contain', tintColor: colors.bk1, width: 20 },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: colors.white, opacity: 0.6 },
});
