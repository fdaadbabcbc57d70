/** Names a text field for screen readers. `titleId` is the `nativeID` of its visible title, if it has one. */
export const fieldLabel = (label: string, _titleId?: string) => ({ accessibilityLabel: label });
