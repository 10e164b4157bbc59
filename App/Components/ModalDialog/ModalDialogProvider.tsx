import { useMemo, useRef, useState } from 'react';
import { Animated, Keyboard, StyleSheet } from 'react-native';
import type { PropsWithChildren } from 'react';

import type { ModalDialogFunctions, ModalDialogParams } from 'App/Utils/Overlays.types';

import { OverlayFrame } from '../Overlay/OverlayFrame';

import { DialogCard } from './DialogCard';
import { ModalDialogContext } from './context';

/** Draws its children and, over them, the one dialog. */
export const ModalDialogProvider = ({ children }: PropsWithChildren) => {
  const [dialog, setDialog] = useState<ModalDialogParams>();
  // Asked and answered within one press, before anything is drawn again.
  const current = useRef<ModalDialogParams>(undefined);
  // Still drawn while it fades out.
  const last = useRef<ModalDialogParams>(undefined);
  if (dialog) last.current = dialog;

  const functions = useMemo<ModalDialogFunctions>(() => {
    const set = (params: ModalDialogParams | undefined) => {
      current.current = params;
      setDialog(params);
    };
    return {
      showModalDialog: (params) => {
        if (current.current) return;
        Keyboard.dismiss();
        set(params);
      },
      hideModalDialog: (force) => {
        // Handed over as a press handler it gets an event, which is no wish to force anything.
        if (force !== true && Keyboard.isVisible()) Keyboard.dismiss();
        else if (current.current) set(undefined);
      },
      updateContentModalDialog: (params) => {
        if (current.current) set(params);
      },
    };
  }, []);

  const onRequestClose = () => {
    if (Keyboard.isVisible()) Keyboard.dismiss();
    else if (dialog?.dismissable) dialog.onClose?.();
  };

  const shown = dialog ?? last.current;
  return (
    <ModalDialogContext value={functions}>
      <OverlayFrame
        open={!!dialog}
        enterMs={300}
        exitMs={250}
        backdropOpacity={0.8}
        onRequestClose={onRequestClose}
        label={shown?.title}
        style={styles.centre}
        behind={children}
      >
        {(progress) => (
          <Animated.View
            style={[styles.card, { opacity: progress, transform: [{ scale: progress.interpolate({ inputRange: [0, 1], outputRange: [0.96, 1] }) }] }]}
          >
            {shown && <DialogCard params={shown} />}
          </Animated.View>
        )}
      </OverlayFrame>
    </ModalDialogContext>
  );
};

const styles = StyleSheet.create({
  centre: { alignItems: 'center', justifyContent: 'center' },
  card: { width: '100%', alignItems: 'center', pointerEvents: 'box-none' },
});
