import { SafeAreaProvider } from 'react-native-safe-area-context';

import { ActionSheetProvider } from 'App/Components/ActionSheet';
import { ModalDialogProvider } from 'App/Components/ModalDialog';
import { SnackbarProvider } from 'App/Components/Snackbar';

import { App } from './App';

/** Dialogs, sheets and snackbars lie over everything, so their providers lie around everything. */
export const Root = () => (
  <SafeAreaProvider>
    <ActionSheetProvider>
      <SnackbarProvider>
        <ModalDialogProvider>
          <App />
        </ModalDialogProvider>
      </SnackbarProvider>
    </ActionSheetProvider>
  </SafeAreaProvider>
);
