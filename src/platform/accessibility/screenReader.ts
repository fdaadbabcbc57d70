import { AccessibilityInfo, TextInput, type ViewInstance } from 'react-native';
import { isOverlayOpen } from './openOverlays';

/**
 * Does nothing if a text field has the focus, such as the one of a search, or if a sheet or the tour covers the
 * page. The view must be `accessible`, and not a text: to VoiceOver, a text is only a container of the elements
 * that it reads.
 */
export const moveScreenReader = (view: ViewInstance) => {
  if (TextInput.State.currentlyFocusedInput() || isOverlayOpen()) return;
  AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
};
