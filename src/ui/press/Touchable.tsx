import { NavigationContext } from '@react-navigation/native';
import { use } from 'react';
import {
  type GestureResponderEvent,
  TouchableOpacity,
  type TouchableOpacityProps,
  type ViewInstance,
} from 'react-native';
import { hint, pressKeys } from '@/platform/input/pressable';
import { rememberPress } from '@/ui/accessibility/useTitleFocus';

/**
 * Base of everything pressable. Set `accessible={false}` on a card that contains other controls, and give the
 * role to the row inside it that names the card: otherwise screen readers can't reach the controls.
 *
 * Ignores presses while another screen covers its own: on Android, a button keeps the focus of a hardware
 * keyboard under a modal.
 */
export const Touchable = ({
  accessible = true,
  accessibilityRole = 'button',
  accessibilityHint,
  accessibilityState: state,
  disabled = false,
  onPress,
  ...props
}: TouchableOpacityProps) => {
  const navigation = use(NavigationContext);
  const press =
    onPress &&
    ((event: GestureResponderEvent) => {
      if (navigation?.isFocused() === false) return;
      if (accessible) rememberPress(event.currentTarget as ViewInstance);
      onPress(event);
    });

  return (
    <TouchableOpacity
      {...props}
      {...hint(accessibilityHint)}
      {...pressKeys(disabled ? undefined : press)}
      accessible={accessible}
      accessibilityRole={accessible ? accessibilityRole : undefined}
      aria-busy={state?.busy}
      aria-checked={state?.checked}
      aria-expanded={state?.expanded}
      aria-selected={state?.selected}
      disabled={disabled}
      focusable={accessible}
      onPress={press}
    />
  );
};
