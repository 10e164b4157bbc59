import { useState } from 'react';
import { Animated, Keyboard, StyleSheet } from 'react-native';
import type { PropsWithChildren } from 'react';

import { OverlayFrame } from '../Overlay/OverlayFrame';

import { DialogCard } from './DialogCard';
import { ModalDialogContext } from './context';
import { makeDialogFunctions } from './makeDialogFunctions';
import type { DialogState } from './makeDialogFunctions';

/** Draws its children and, over them, the one dialog. */
export const ModalDialogProvider = ({ children }: PropsWithChildren) => {
  const [{ open, params }, setDialog] = useState<DialogState>({ open: false });
  const [functions] = useState(() => makeDialogFunctions(setDialog));

  const onRequestClose = () => {
    if (Keyboard.isVisible()) Keyboard.dismiss();
    else if (params?.dismissable) params.onClose?.();
  };

  return (
    <ModalDialogContext value={functions}>
      <OverlayFrame open={open} enterMs={300} exitMs={250} backdropOpacity={0.8} onRequestClose={onRequestClose} label={params?.title} style={styles.centre} behind={children}>
        {(progress) => (
          <Animated.View
            style={[styles.card, { opacity: progress, transform: [{ scale: progress.interpolate({ inputRange: [0, 1], outputRange: [0.96, 1] }) }] }]}
          >
            {params && <DialogCard params={params} />}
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
