import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type ImageKey, Images } from '@/ui/images';
import { Touchable } from '@/ui/press/Touchable';
import { largestTitle } from '@/ui/text/growth';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';

interface Props {
  title: string;
  image: ImageKey;
  accessibilityHint: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

export const MenuItem = ({ title, image, accessibilityHint, onPress, style }: Props) => (
  <Touchable accessibilityHint={accessibilityHint} onPress={onPress} style={[styles.row, style]}>
    <View style={styles.badge}>
      <Image source={Images[image]} style={styles.picture} />
    </View>
    <Text maxFontSizeMultiplier={largestTitle} numberOfLines={2} style={styles.title}>
      {title}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 16, height: 60 },
  badge: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: colors.blue_web,
  },
  picture: { width: 32, height: 32, resizeMode: 'contain', tintColor: colors.white },
  title: { flex: 1, color: colors.blue_corvena, fontFamily: fonts.bold, fontSize: fonts.h5Size },
});
