import { Image, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Images } from '@/ui/images';
import { Touchable } from '@/ui/press/Touchable';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';

interface Props {
  status?: boolean;
  /**
   * Called with the new status, unless `gestureType` is set to anything but "changeStatus". The caller then
   * updates `status`.
   */
  onPress?: (status?: boolean) => void;
  gestureType?: string;
  rounded?: boolean;
  description?: string;
  /** Background behind the checkbox; the colour of the description depends on it. */
  background?: 'dark' | 'light';
  style?: StyleProp<ViewStyle>;
  checkboxStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export const Checkbox = ({
  status = false,
  onPress,
  gestureType = 'changeStatus',
  rounded = false,
  description,
  background = 'dark',
  style,
  checkboxStyle,
  textStyle,
}: Props) => (
  <Touchable
    accessibilityLabel={description}
    accessibilityRole="checkbox"
    accessibilityState={{ checked: status }}
    hitSlop={12}
    onPress={() => (gestureType === 'changeStatus' ? onPress?.(!status) : onPress?.())}
    style={[styles.row, style]}
  >
    <View style={[styles.box, rounded && styles.rounded, checkboxStyle]}>
      {status && <Image source={Images.ic_check_small} style={styles.check} />}
    </View>
    {description !== undefined && (
      <Text
        maxFontSizeMultiplier={maxTitleFontScale}
        style={[styles.description, background === 'light' && styles.onLight, textStyle]}
      >
        {description}
      </Text>
    )}
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  box: {
    width: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.blue_corvena,
    backgroundColor: colors.white,
  },
  rounded: { width: 20, height: 20, borderRadius: 10 },
  check: { width: 12, height: 12, resizeMode: 'contain', tintColor: colors.blue_web },
  description: { flexShrink: 1, color: colors.white, fontFamily: fonts.regular, fontSize: fonts.h6Size },
  onLight: { color: colors.bk6 },
});
