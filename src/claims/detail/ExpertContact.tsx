import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';
import { joinHint } from '@/ui/accessibility/joinHint';
import { CardInfo } from '@/ui/blocks/CardInfo';
import { Touchable } from '@/ui/press/Touchable';
import { colors, getView } from '@/ui/theme';

interface Props {
  title: string;
  value: string;
  icon: ImageSourcePropType;
  /** Accessibility hint: the effect of a press. */
  purpose: string;
  onPress: () => void;
}

/** Phone number or email address of the expert who assesses the damage. */
export const ExpertContact = ({ title, value, icon, purpose, onPress }: Props) => (
  <Touchable
    accessibilityHint={joinHint(purpose)}
    accessibilityLabel={`${title} ${value}`}
    onPress={onPress}
    style={styles.card}
  >
    <CardInfo
      description={value}
      descriptionStyle={styles.value}
      noMoneyCurrency
      numberOfLines={2}
      style={styles.texts}
      title={title}
    />
    <Image source={icon} style={styles.icon} />
  </Touchable>
);

const { shadow, spacingNormal } = getView();

const styles = StyleSheet.create({
  card: {
    ...shadow,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: spacingNormal,
    padding: spacingNormal,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  texts: { flex: 1 },
  value: { color: colors.blue_web },
  icon: { width: 28, height: 28, resizeMode: 'contain', tintColor: colors.blue_web },
});
