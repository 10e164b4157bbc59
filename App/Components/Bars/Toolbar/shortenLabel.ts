/** Beside a title a label gets 13 characters, without one 30. */
export const shortenLabel = (label: string, hasTitle: boolean): string => {
  const longest = hasTitle ? 13 : 30;
  return label.length > longest ? `${label.slice(0, longest - 1)}…` : label;
};
