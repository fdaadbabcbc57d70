import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { hint, pressKeys } from '@/platform/pressable';

/**
 * Base of everything pressable. Set `accessible={false}` on a card that contains other controls, and give the
 * role to the row inside it that names the card: otherwise screen readers can't reach the controls.
 */
export const Touchable = ({
  accessible = true,
  accessibilityRole = 'button',
  accessibilityHint,
  accessibilityState: state,
  disabled = false,
  onPress,
  ...props
}: TouchableOpacityProps) => (
  <TouchableOpacity
    {...props}
    {...hint(accessibilityHint)}
    {...pressKeys(disabled ? undefined : onPress)}
    accessible={accessible}
    accessibilityRole={accessible ? accessibilityRole : undefined}
    aria-busy={state?.busy}
    aria-checked={state?.checked}
    aria-expanded={state?.expanded}
    aria-selected={state?.selected}
    disabled={disabled}
    focusable={accessible}
    onPress={onPress}
  />
);
