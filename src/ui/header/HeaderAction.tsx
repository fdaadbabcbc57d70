import type { ImageSourcePropType, ImageStyle, StyleProp, ViewStyle } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { joinHint } from '@/ui/accessibility/joinHint';
import { RoundButton } from '@/ui/buttons/RoundButton';
import { Images } from '@/ui/images';
import { getView } from '@/ui/theme';
import type { getStyles } from './HeaderTitle.styles';

export interface HeaderActionProps {
  hasArrow?: boolean;
  iconButton?: ImageSourcePropType;
  onEditPress?: () => void;
  /** Distinguishes the button from other edit buttons on the screen, for screen readers. */
  editLabel?: string;
  disabledButton?: boolean;
  editContainerStyle?: StyleProp<ViewStyle>;
  editImageStyle?: StyleProp<ImageStyle>;
}

interface Props extends HeaderActionProps {
  /** The tour highlights this button: it is rendered as a circle, and the tooltip provides its label. */
  isAnchor: boolean;
  styles: ReturnType<typeof getStyles>;
}

/** Button at the right end of a title: edit, close, settings or a chevron. */
export const HeaderAction = ({
  hasArrow = false,
  iconButton = hasArrow ? Images.ic_arrow_down : Images.ic_modify,
  onEditPress,
  editLabel,
  disabledButton = false,
  editContainerStyle,
  editImageStyle,
  isAnchor,
  styles,
}: Props) => {
  const { t } = useLocalization();
  const isClosing = iconButton === Images.ic_close;
  const isCircle = isAnchor || !hasArrow;

  return (
    <RoundButton
      accessibilityHint={joinHint(
        t('accessibility.navigate_to'),
        t(isClosing ? 'accessibility.previous_page' : 'accessibility.modify_screen'),
      )}
      accessibilityLabel={editLabel ?? t(isClosing ? 'common.buttons.close' : 'accessibility.edit')}
      accessible={!isAnchor}
      disabled={disabledButton}
      hitSlop={getView().hitSlop}
      icon={iconButton}
      iconStyle={[isCircle && styles.tinted, editImageStyle, hasArrow && styles.turned]}
      onPress={onEditPress}
      style={[!isCircle && styles.bare, editContainerStyle]}
    />
  );
};
