import { AccessibilityInfo, TextInput, type TextInstance } from 'react-native';

/** Does nothing if a text field has the focus, such as the one of a search. On Android, the text must be `accessible`. */
export const moveScreenReader = (text: TextInstance) => {
  if (!TextInput.State.currentlyFocusedInput()) AccessibilityInfo.sendAccessibilityEvent(text, 'focus');
};
