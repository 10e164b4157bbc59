import { useEffect } from 'react';

import { useTell } from 'App/Components/Overlays/Snackbar/useTell';
import { t } from 'App/I18n/i18n';
import { KeyValueStorage } from 'App/Platform/KeyValueStorage';
import { keepFlag } from 'App/Platform/shared/keepFlag';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppSelector } from 'App/Store/hooks';
import { SHOW_CHANGED_DOMAIN_TOAST } from 'App/Utils/Constants/storageKeys';

/** Tells once that the typed address named a space that doesn't exist, so that this is the platform's main one. */
export const useChangedDomainNotice = (): void => {
  const tell = useTell();
  // Under the loader, a start is still asking the platform.
  const isCovered = useAppSelector(AppConfigReducerSelectors.isInitialLottieVisible);
  useEffect(() => {
    if (isCovered || KeyValueStorage.getItem(SHOW_CHANGED_DOMAIN_TOAST) !== 'true') return;
    tell(t('mobile.The multidomain you entered does not exist, You will be redirected to your main domain'), {
      isError: true,
    });
    keepFlag(SHOW_CHANGED_DOMAIN_TOAST, false);
  }, [tell, isCovered]);
};
