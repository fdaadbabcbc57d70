/** TalkBack reads a filled field without its `accessibilityLabel`, but always with its visible title. */
export const fieldLabel = (label: string, titleId?: string) =>
  titleId === undefined ? { accessibilityLabel: label } : { accessibilityLabelledBy: titleId };
