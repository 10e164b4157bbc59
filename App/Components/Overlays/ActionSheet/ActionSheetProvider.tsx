import { useState } from 'react';
import type { PropsWithChildren } from 'react';
import { Keyboard, StyleSheet } from 'react-native';

import { t } from 'App/I18n/i18n';
import type { ActionSheetFunctions, ActionSheetItem } from 'App/Utils/Overlays/Overlays.types';

import { OverlayFrame } from '../Overlay/OverlayFrame';
import { ActionSheetCard } from './ActionSheetCard';
import { ActionSheetContext } from './context';

const noItems: ActionSheetItem[] = [];

export const ActionSheetProvider = ({ children }: PropsWithChildren) => {
  const [open, setOpen] = useState(false);
  const [items, setItems] = useState(noItems);

  const [{ functions, choose }] = useState(() => {
    // Known at once, before anything is drawn: entries can still be pressed while the sheet slides away.
    let isOpen = false;
    const show = (shown: boolean) => {
      isOpen = shown;
      setOpen(shown);
    };
    const sheet: ActionSheetFunctions = {
      openActionSheet: (next) => {
        Keyboard.dismiss();
        setItems(next);
        show(true);
      },
      closeActionSheet: () => show(false),
    };
    return {
      functions: sheet,
      choose: ({ onPress }: ActionSheetItem) => {
        if (!isOpen) return;
        show(false);
        onPress?.();
      },
    };
  });

  return (
    <ActionSheetContext value={functions}>
      <OverlayFrame
        open={open}
        enterMs={500}
        exitMs={500}
        backdropOpacity={0.6}
        onRequestClose={functions.closeActionSheet}
        label={t('admin.Options')}
        style={styles.bottom}
        behind={children}
      >
        {(progress) => <ActionSheetCard items={items} onChoose={choose} progress={progress} />}
      </OverlayFrame>
    </ActionSheetContext>
  );
};

const styles = StyleSheet.create({ bottom: { alignItems: 'center', justifyContent: 'flex-end' } });
