/*
 * Renders a pressable row with a selection mark, up to two texts and an optional icon. It keeps no
 * selection of its own: a press only reports `id`, and the mark changes once the parent passes a
 * new `active`.
 */
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { joinHint } from '@/ui/accessibility/joinHint';
import { Images } from '@/ui/images';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { Touchable } from '@/ui/press/Touchable';
import { Text } from '@/ui/text/Text';
import { getStyles } from './OptionCard.styles';

interface Props<Id> {
  id: Id;
  title?: string;
  /**
   * An empty string counts as absent here, which hides the icon as well.
   */
  description?: string;
  /** Shown only together with `description`. */
  icon?: ImageSourcePropType;
  active?: boolean;
  disabled?: boolean;
  btnType?: 'roundBtn' | 'squareBtn';
  onPress: (id: Id) => void;
  style?: StyleProp<ViewStyle>;
  btnStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
}

/**
 * Uses the same keys as the shapes in the styles, so one `btnType` picks a matching picture and
 * outline.
 */
const checks = { roundBtn: Images.ic_check_blue, squareBtn: Images.ic_square_check_blue };

/** Option on a page of a flow. */
export const OptionCard = <Id,>({
  id,
  title,
  description,
  icon,
  active = false,
  disabled = false,
  btnType = 'roundBtn',
  onPress,
  style,
  btnStyle,
  titleStyle,
  descriptionStyle,
}: Props<Id>) => {
  const { t } = useLocalization();
  const { isTabletView } = useFluidLayout();
  const styles = getStyles(isTabletView);
  // Goes on both the clipping box and the empty outline inside it, whereas `btnStyle` reaches the
  // box only.
  const shape = styles[btnType];
  // Parts that are false, missing or empty are filtered out before joining, so a card with just a
  // title that is active reads as the title, one space and the "selected" text. A card both active
  // and disabled announces both states, though it shows the empty mark.
  const label = [
    title,
    description,
    active && t('accessibility.selected'),
    disabled && t('insurances.disabled'),
  ];

  // On the card the caller's `style` comes last and can override the disabled look; on the texts
  // the disabled colour comes last and overrides the caller's.
  return (
    <Touchable
      accessibilityHint={joinHint(t('accessibility.select_element'))}
      accessibilityLabel={label.filter(Boolean).join(' ')}
      activeOpacity={1}
      disabled={disabled}
      onPress={() => onPress(id)}
      style={[styles.card, disabled && styles.disabledCard, style]}
    >
      <View style={[styles.check, shape, btnStyle]}>
        {active && !disabled ? (
          <Image source={checks[btnType]} style={styles.picture} />
        ) : (
          <View style={[styles.empty, shape]} />
        )}
      </View>
      <View style={styles.texts}>
        {!!title && <Text style={[styles.title, titleStyle, disabled && styles.disabledText]}>{title}</Text>}
        {!!description && (
          <Text style={[styles.description, descriptionStyle, disabled && styles.disabledText]}>
            {description}
          </Text>
        )}
      </View>
      {!!description && icon && (
        <View style={styles.iconPlace}>
          <Image source={icon} style={styles.icon} />
        </View>
      )}
    </Touchable>
  );
};
