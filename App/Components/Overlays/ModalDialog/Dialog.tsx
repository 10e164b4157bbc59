import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect, useRef } from 'react';

import type { DefaultDialogParams } from 'App/Utils/Overlays/Overlays.types';

import { useModalDialogContext } from './context';

type DialogProps = Pick<DefaultDialogParams, 'title' | 'content' | 'buttons' | 'dismissable'> & { onClose: () => void };

const OpenDialog = (props: DialogProps) => {
  const { showModalDialog, updateContentModalDialog, hideModalDialog } = useModalDialogContext();
  const state = useRef<'new' | 'open' | 'ignored'>('new');
  // Before the next key can be pressed, or a field in the dialog would be handed an older text.
  useLayoutEffect(() => {
    const params = { type: 'default', dismissable: true, ...props } as const;
    if (state.current === 'open') updateContentModalDialog(params);
    if (state.current !== 'new') return;
    state.current = 'open';
    const onIgnored = () => {
      state.current = 'ignored';
      props.onClose();
    };
    showModalDialog({ ...params, onIgnored });
  });
  useLayoutEffect(
    () => () => {
      if (state.current === 'open') hideModalDialog(true);
      state.current = 'new';
    },
    [hideModalDialog],
  );
  return null;
};

/**
 * A dialog that follows the state of its screen: it is open while it is drawn. It steps aside for a screen that
 * comes on top, such as the notice of a lost connection, and returns as it was.
 */
export const Dialog = (props: DialogProps) => (useIsFocused() ? <OpenDialog {...props} /> : null);
