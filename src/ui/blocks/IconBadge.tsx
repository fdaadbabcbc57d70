import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { colors } from '@/ui/theme';

interface Props {
  icon?: ImageSourcePropType;
  size?: number;
  iconSize: number;
  style?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ImageStyle>;
}

/** A white icon in a coloured circle. */
export const IconBadge = ({ icon, size = 44, iconSize, style, iconStyle }: Props) => (
  <View style={[styles.badge, { width: size, height: size, borderRadius: size / 2 }, style]}>
    {icon && <Image source={icon} style={[styles.icon, { width: iconSize, height: iconSize }, iconStyle]} />}
  </View>
);

const styles = StyleSheet.create({
  badge: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.blue_web },
  icon: { resizeMode: 'contain', tintColor: colors.white },
});
