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

/** Stands beside what it edits, deletes or closes. */
export const RoundButton = ({ icon, iconStyle, style, ...button }: Props) => (
  <Touchable hitSlop={REACH} {...button} style={[styles.circle, style]}>
    <Image source={icon} style={[styles.icon, iconStyle]} />
  </Touchable>
);

/** A finger needs more room than the circle has. */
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
