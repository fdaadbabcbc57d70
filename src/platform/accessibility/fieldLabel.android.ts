/** TalkBack ignores the `accessibilityLabel` of a filled field, but reads its title if that isn't hidden. */
export const fieldLabel = (label: string, titleId?: string) =>
  titleId === undefined
    ? { field: { accessibilityLabel: label }, title: { 'aria-hidden': true } }
    : { field: { accessibilityLabelledBy: titleId }, title: { nativeID: titleId } };
