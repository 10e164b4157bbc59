import { useState } from 'react';
import { Animated, Keyboard, StyleSheet, useWindowDimensions } from 'react-native';
import type { PropsWithChildren } from 'react';

import type { ActionSheetFunctions, ActionSheetItem } from 'App/Utils/Overlays.types';

import { OverlayFrame } from '../Overlay/OverlayFrame';

import { ActionSheetCard, estimateHeight } from './ActionSheetCard';
import { ActionSheetContext } from './context';

const noItems: ActionSheetItem[] = [];

export const ActionSheetProvider = ({ children }: PropsWithChildren) => {
  const [open, setOpen] = useState(false);
  const [items, setItems] = useState(noItems);
  const { height } = useWindowDimensions();

  const [functions] = useState<ActionSheetFunctions>(() => ({
    openActionSheet: (next) => {
      Keyboard.dismiss();
      setItems(next);
      setOpen(true);
    },
    closeActionSheet: () => setOpen(false),
  }));

  const distance = Math.min(estimateHeight(items), height);
  return (
    <ActionSheetContext value={functions}>
      <OverlayFrame open={open} enterMs={500} exitMs={500} backdropOpacity={0.6} onRequestClose={functions.closeActionSheet} style={styles.bottom} behind={children}>
        {(progress) => (
          <Animated.View style={[styles.sheet, { transform: [{ translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [distance, 0] }) }] }]}>
            <ActionSheetCard items={items} />
          </Animated.View>
        )}
      </OverlayFrame>
    </ActionSheetContext>
  );
};

const styles = StyleSheet.create({
  bottom: { alignItems: 'center', justifyContent: 'flex-end' },
  sheet: { width: '100%', maxWidth: 560, maxHeight: '85%' },
});
