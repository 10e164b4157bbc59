import { startTransition, useMemo, useState } from 'react';
import type { PropsWithChildren } from 'react';
import { Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Spacing, TOUCH_TARGET } from 'App/Theme/Metrics';

import { OverlayWindow } from '../Overlay/OverlayWindow';
import { SnackbarContext, SnackbarStateContext } from './context';
import { makeSnackbarFunctions } from './makeSnackbarFunctions';
import type { ShownSnackbar } from './makeSnackbarFunctions';
import { Snackbar } from './Snackbar';

const USUAL_ROOM_BELOW = 30;
/** Few messages are higher, with the half of a button below them. */
const USUAL_HEIGHT = 100;

const getBottom = ({ keyboardHeight, barHeight, pressY }: ShownSnackbar, edge: number, windowHeight: number) => {
  const bottom = keyboardHeight + Math.max(USUAL_ROOM_BELOW + edge, barHeight > 0 ? barHeight + Spacing.xs : 0);
  const pressHeight = windowHeight - pressY;
  const isPressCovered = pressHeight > keyboardHeight + barHeight && pressHeight < bottom + USUAL_HEIGHT;
  return isPressCovered ? Math.max(bottom, pressHeight + TOUCH_TARGET + Spacing.xs) : bottom;
};

/** Draws its children and, over them, one snackbar at a time. */
export const SnackbarProvider = ({ children }: PropsWithChildren) => {
  const [shown, setShown] = useState<ShownSnackbar>();
  const [height, setHeight] = useState(0);
  const [{ functions, close, finishHiding }] = useState(() =>
    makeSnackbarFunctions((snackbar) => {
      setShown(snackbar);
      // What floats above the snackbar comes down once it has gone.
      if (!snackbar) startTransition(() => setHeight(0));
    }),
  );

  const { height: windowHeight } = useWindowDimensions();
  const insets = useSafeAreaInsets();
  // Android draws the app under its bar with back and home, which would cover the snackbar.
  const edge = Platform.OS === 'android' ? insets.bottom : 0;
  const bottom = shown ? getBottom(shown, edge, windowHeight) : 0;
  const state = useMemo(
    () => ({ isSnackbarVisible: height > 0, snackbarHeight: height > 0 ? height + bottom : 0 }),
    [height, bottom],
  );

  return (
    <SnackbarContext value={functions}>
      <SnackbarStateContext value={state}>
        <View style={styles.fill}>
          {children}
          {shown && (
            <OverlayWindow isModal={false}>
              <View style={[styles.place, { bottom }]}>
                <Snackbar
                  key={shown.id}
                  {...shown.data}
                  visible={shown.visible}
                  onClose={() => close(shown.id)}
                  onClosed={() => finishHiding(shown.id)}
                  onHeight={(next) => startTransition(() => setHeight(next))}
                />
              </View>
            </OverlayWindow>
          )}
        </View>
      </SnackbarStateContext>
    </SnackbarContext>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  place: { position: 'absolute', left: 0, right: 0, pointerEvents: 'box-none' },
});
