import { useEffect, useState } from 'react';
import type { PropsWithChildren } from 'react';
import { Animated, Keyboard, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { KeyboardAvoidingContainer } from 'App/Components/Frames/KeyboardAvoidingContainer';
import { t } from 'App/I18n/i18n';
import { Spacing } from 'App/Theme/Metrics';

import { useActionSheetContext } from '../ActionSheet/context';
import { OverlayFrame } from '../Overlay/OverlayFrame';
import { useSnackbarState } from '../Snackbar/context';
import { AppDialogsContext, ModalDialogContext } from './context';
import { DIALOG_VEIL, DialogCard, type DialogCardProps } from './DialogCard';
import { makeDialogFunctions } from './makeDialogFunctions';
import type { DialogState } from './makeDialogFunctions';

/** In the middle of the window; a message below moves a dialog that would lie under it. */
const PlacedDialog = (card: DialogCardProps) => {
  const { top, bottom } = useSafeAreaInsets();
  const { snackbarHeight } = useSnackbarState();
  return (
    <>
      <View style={[styles.margin, { minHeight: top + Spacing.md }]} />
      <DialogCard {...card} />
      <View style={[styles.margin, { minHeight: Math.max(bottom, snackbarHeight) + Spacing.md }]} />
    </>
  );
};

/** Draws its children and, over them, the one dialog. */
export const ModalDialogProvider = ({ children }: PropsWithChildren) => {
  const [{ open, params }, setDialog] = useState<DialogState>({ open: false });
  const [functions] = useState(() => makeDialogFunctions(setDialog));
  // It would lie over the dialog, which may be a link's question.
  const { closeActionSheet } = useActionSheetContext();
  useEffect(() => {
    if (open) closeActionSheet();
  }, [open, closeActionSheet]);

  const onRequestClose = () => {
    if (Keyboard.isVisible()) Keyboard.dismiss();
    else if (params?.dismissable) functions.press(params, () => params.onClose?.());
  };

  return (
    <ModalDialogContext value={functions}>
      <OverlayFrame
        open={open}
        enterMs={300}
        exitMs={250}
        backdropOpacity={DIALOG_VEIL}
        onRequestClose={onRequestClose}
        label={params?.title || t('mobile.Alert')}
        behind={<AppDialogsContext value={functions}>{children}</AppDialogsContext>}
      >
        {(progress) => (
          <KeyboardAvoidingContainer style={styles.passing}>
            <Animated.View
              style={[
                styles.centre,
                {
                  opacity: progress,
                  transform: [{ scale: progress.interpolate({ inputRange: [0, 1], outputRange: [0.96, 1] }) }],
                },
              ]}
            >
              {params && <PlacedDialog params={params} press={(action) => functions.press(params, action)} />}
            </Animated.View>
          </KeyboardAvoidingContainer>
        )}
      </OverlayFrame>
    </ModalDialogContext>
  );
};

const styles = StyleSheet.create({
  passing: { pointerEvents: 'box-none' },
  centre: { flex: 1, alignItems: 'center', pointerEvents: 'box-none' },
  margin: { flexGrow: 1, flexBasis: 0, pointerEvents: 'none' },
});
