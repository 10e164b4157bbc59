import { Dimensions } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

import { ActionSheetProvider } from 'App/Components/Overlays/ActionSheet/ActionSheetProvider';
import { ModalDialogProvider } from 'App/Components/Overlays/ModalDialog/ModalDialogProvider';
import { SnackbarProvider } from 'App/Components/Overlays/Snackbar/SnackbarProvider';

import { App } from './App';
import { ReadingDirection } from './ReadingDirection';

/** A phone knows them at once. A browser measures them later, and without these nothing would be drawn until then. */
const getWindowMetrics = () =>
  initialWindowMetrics ?? {
    frame: { x: 0, y: 0, ...Dimensions.get('window') },
    insets: { top: 0, right: 0, bottom: 0, left: 0 },
  };

/** Dialogs, sheets and snackbars lie over everything, so their providers lie around everything. */
export const Root = () => (
  <ReadingDirection>
    <SafeAreaProvider initialMetrics={getWindowMetrics()}>
      <ActionSheetProvider>
        <SnackbarProvider>
          <ModalDialogProvider>
            <App />
          </ModalDialogProvider>
        </SnackbarProvider>
      </ActionSheetProvider>
    </SafeAreaProvider>
  </ReadingDirection>
);
