import { type Notice, showNotice } from 'App/Utils/Overlays/showNotice';

import { useModalDialogContext } from './context';

/** `showNotice({ content, onRead })` says what the learner has to read before going on. */
export const useNotice = () => {
  const dialogs = useModalDialogContext();
  return (notice: Notice) => showNotice(dialogs, notice);
};
