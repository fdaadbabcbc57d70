import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TouchableOpacityProps,
} from 'react-native';
import { Touchable } from '@/ui/press/Touchable';
import { colors } from '@/ui/theme';

interface Props extends Omit<TouchableOpacityProps, 'children'> {
  icon: ImageSourcePropType;
  iconStyle?: StyleProp<ImageStyle>;
}

/** Small icon button beside the element that it edits, deletes or closes. */
export const RoundButton = ({ icon, iconStyle, style, ...button }: Props) => (
  <Touchable hitSlop={REACH} {...button} style={[styles.circle, style]}>
    <Image source={icon} style={[styles.icon, iconStyle]} />
  </Touchable>
);

/** The circle alone is too small for a finger. */
const REACH = { top: 5, right: 5, bottom: 5, left: 5 };

const styles = StyleSheet.create({
  circle: {
    width: 35,
    height: 35,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 17.5,
    backgroundColor: colors.bk2,
  },
  icon: { width: 18, height: 18, resizeMode: 'contain' },
});
