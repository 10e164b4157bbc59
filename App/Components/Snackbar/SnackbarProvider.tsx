/*
 * Keeps one snackbar at a time and hands out the functions that show and hide it. Each change goes
 * into the ref `current` first and then into state for drawing. Hiding takes two steps: `visible`
 * turns false while the snackbar stays mounted, and its `onClosed` then removes it. A second
 * context carries its height to those who read it.
 */
import { startTransition, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PropsWithChildren } from 'react';

import { t } from 'App/I18n/i18n';
import type { SnackbarData, SnackbarFunctions } from 'App/Utils/Overlays.types';

import { Snackbar } from './Snackbar';
import { SnackbarContext, SnackbarStateContext, hiddenSnackbar } from './context';

interface Shown {
  id: number;
  visible: boolean;
  data: SnackbarData;
  bottomSpacing: number;
}

/** Draws its children and, over them, one snackbar at a time. */
export const SnackbarProvider = ({ children }: PropsWithChildren) => {
  const [shown, setShown] = useState<Shown>();
  const [state, setState] = useState(hiddenSnackbar);
  // The functions are made once and would keep seeing the first render's `shown`. The ref also
  // changes at once, which `showSnackbar` needs when it hides and replaces in one call.
  const current = useRef<Shown>(undefined);

  const functions = useMemo<SnackbarFunctions>(() => {
    let lastId = 0;
    const set = (next: Shown) => {
      current.current = next;
      setShown(next);
    };
    const hideSnackbar = () => {
      const snackbar = current.current;
      if (!snackbar?.visible) return;
      set({ ...snackbar, visible: false });
      startTransition(() => setState(hiddenSnackbar));
      snackbar.data.onClose?.();
    };
    const showSnackbar = (data: SnackbarData, bottomSpacing = 30) => {
      hideSnackbar();
      // The old snackbar is still here after hiding. Its own exit will be ignored once the new id
      // is set, so its `onClosed` is called below instead.
      const replaced = current.current;
      set({ id: (lastId += 1), visible: true, data, bottomSpacing });
      replaced?.data.onClosed?.();
    };
    return {
      showSnackbar,
      hideSnackbar,
      showGenericErrorSnackbar: (bottomSpacing) =>
        showSnackbar({ label: t('mobile.OPS_ERROR_OCCURED_PLEASE_TRY_AGAIN'), duration: 'SHORT', mode: 'ERROR', actionType: 'NONE' }, bottomSpacing),
    };
  }, []);

  const onClosed = (snackbar: Shown) => {
    // If 1 ends its exit while 2 shows, the ids differ and 2 stays.
    if (current.current?.id !== snackbar.id) return;
    current.current = undefined;
    setShown(undefined);
    snackbar.data.onClosed?.();
  };

  return (
    <SnackbarContext value={functions}>
      <SnackbarStateContext value={state}>
        <View style={styles.fill}>
          {children}
          {shown && (
            <View style={[styles.place, { bottom: shown.bottomSpacing }]}>
              <Snackbar
                key={shown.id}
                {...shown.data}
                visible={shown.visible}
                onClose={functions.hideSnackbar}
                onClosed={() => onClosed(shown)}
                // Moves what floats above it without holding up the snackbar itself.
                onHeight={(snackbarHeight) => startTransition(() => setState({ isSnackbarVisible: true, snackbarHeight }))}
              />
            </View>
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
