/** TalkBack reads a filled field without its `accessibilityLabel`, but with its title, unless that is hidden. */
export const fieldLabel = (label: string, titleId?: string) =>
  titleId === undefined
    ? { field: { accessibilityLabel: label }, title: { 'aria-hidden': true } }
    : { field: { accessibilityLabelledBy: titleId }, title: { nativeID: titleId } };
