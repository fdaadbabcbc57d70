import type { AccessibilityRole } from 'react-native';

/** VoiceOver would read a combobox like a plain text. */
export const pickerRole: AccessibilityRole = 'button';
