import { useEffect, useEffectEvent } from 'react';

import { useSnackbarContext } from 'App/Components/Overlays/Snackbar/context';
import { t } from 'App/I18n/i18n';
import { KeyValueStorage } from 'App/Platform/KeyValueStorage';
import { keepFlag } from 'App/Platform/shared/keepFlag';
import { SHOW_CHANGED_DOMAIN_TOAST } from 'App/Utils/Constants/storageKeys';

/** Tells once that the typed address named a space that doesn't exist, so that this is the platform's main one. */
export const useChangedDomainNotice = (): void => {
  const { showSnackbar } = useSnackbarContext();
  const tell = useEffectEvent(() =>
    showSnackbar({
      label: t('mobile.The multidomain you entered does not exist, You will be redirected to your main domain'),
      mode: 'ERROR',
      duration: 'SHORT',
      actionType: 'NONE',
    }),
  );
  useEffect(() => {
    if (KeyValueStorage.getItem(SHOW_CHANGED_DOMAIN_TOAST) !== 'true') return;
    tell();
    keepFlag(SHOW_CHANGED_DOMAIN_TOAST, false);
  }, []);
};
