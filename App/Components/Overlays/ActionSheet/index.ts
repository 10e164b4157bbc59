export { ActionSheetProvider } from './ActionSheetProvider';
export { ActionSheetContext, useActionSheetContext } from './context';
