import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { hint, pressKeys } from '@/platform/pressable';

/**
 * Whatever can be pressed. A card that holds controls of its own is not `accessible`: the row inside it
 * that names the card takes the role, and so everything in it can be reached.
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
