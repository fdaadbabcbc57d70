import { StyleSheet } from 'react-native';
import { Touchable } from '@/ui/press/Touchable';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';

interface Props {
  title: string;
  accessibilityHint?: string;
  disabled?: boolean;
  onPress: () => void;
}

export const TextLink = ({ title, disabled, ...press }: Props) => (
  <Touchable {...press} accessibilityRole="link" disabled={disabled} style={styles.link}>
    <Text style={[styles.title, disabled && styles.disabled]}>{title}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start', minHeight: 44, justifyContent: 'center', borderRadius: 4 },
  title: { color: colors.blue_web, fontFamily: fonts.bold, fontSize: fonts.h6Size },
  disabled: { color: colors.bk4 },
});
