/** Names a view for screen readers and for test tools. */
export const accessibilityProperties = (label: string, id: string = label) => ({
  accessibilityLabel: label,
  testID: id,
});

/**
 * For controls that show a text of their own: screen readers say that text, and the label, often a technical
 * one, identifies the control. A control without text is named by its label.
 */
export const controlProperties = (label: string | undefined, shownText?: string) => ({
  testID: label || undefined,
  'aria-label': shownText || label || undefined,
});
