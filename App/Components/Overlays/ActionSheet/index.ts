export const ActionType = {
  SIMPLE_ACTION: 'SIMPLE_ACTION',
  FULL_ACTION: 'FULL_ACTION',
  SEPARATOR: 'SEPARATOR',
} as const;

export { ActionSheetProvider } from './ActionSheetProvider';
export { ActionSheetContext, useActionSheetContext } from './context';
