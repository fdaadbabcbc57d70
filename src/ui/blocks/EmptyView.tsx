import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';
import { IconBadge } from './IconBadge';

interface Props {
  icon: ImageSourcePropType;
  text: string;
}

/** Fills the screen instead of an empty list. */
export const EmptyView = ({ icon, text }: Props) => (
  <View style={styles.screen}>
    <IconBadge icon={icon} iconSize={44} size={80} style={styles.badge} />
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', rowGap: 24, padding: 24 },
  badge: { backgroundColor: colors.alert },
  text: { color: colors.bk6, fontFamily: fonts.bold, fontSize: fonts.h4Size, textAlign: 'center' },
});
