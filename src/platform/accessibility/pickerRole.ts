import type { AccessibilityRole } from 'react-native';

export const pickerRole: AccessibilityRole = 'combobox';
