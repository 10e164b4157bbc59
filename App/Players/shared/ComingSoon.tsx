import { useNotice } from 'App/Components/Overlays/ModalDialog/useNotice';
import { t } from 'App/I18n/i18n';

import { type PlayerChrome, PlayerFrame } from './PlayerFrame';
import { useOnOpen } from './useOnOpen';

/** In the place of a player, for a type that has none. */
export const ComingSoon = ({ title, onClose }: PlayerChrome) => {
  const showNotice = useNotice();
  useOnOpen(() => showNotice({ content: t('mobile.Coming soon'), button: t('standard.OK'), onRead: onClose }));
  return <PlayerFrame title={title} onClose={onClose} />;
};
