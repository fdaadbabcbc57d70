import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';

interface Props {
  icon: ImageSourcePropType;
  text: string;
}

/** Takes the place of a list in which there is nothing. */
export const EmptyView = ({ icon, text }: Props) => (
  <View style={styles.screen}>
    <View style={styles.badge}>
      <Image source={icon} style={styles.icon} />
    </View>
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', rowGap: 24, padding: 24 },
  badge: {
    width: 80,
    height: 80,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 40,
    backgroundColor: colors.alert,
  },
  icon: { width: 44, height: 44, resizeMode: 'contain', tintColor: colors.white },
  text: { color: colors.bk6, fontFamily: fonts.bold, fontSize: fonts.h4Size, textAlign: 'center' },
});
