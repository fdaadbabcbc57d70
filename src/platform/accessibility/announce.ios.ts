import { AccessibilityInfo } from 'react-native';

/** iPhones ignore `accessibilityLiveRegion`. The text waits until VoiceOver has read the element in focus. */
export const announce = (text: string) =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
