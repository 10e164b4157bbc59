/** The kinds of an action sheet's entries: with icon and title, also with a description, and a line between them. */
export const ActionType = {
  SIMPLE_ACTION: 'SIMPLE_ACTION',
  FULL_ACTION: 'FULL_ACTION',
  SEPARATOR: 'SEPARATOR',
} as const;
export type ActionType = keyof typeof ActionType;
