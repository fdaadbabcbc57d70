/** Accessibility props of a text field, and of its visible title, which screen readers would read again. */
export const fieldLabel = (label: string, _titleId?: string) => ({
  field: { accessibilityLabel: label },
  title: { 'aria-hidden': true },
});
