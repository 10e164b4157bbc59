import { t } from 'App/I18n/i18n';

import { popupScript } from './popupScript';

/** For a package's page that is not in our launcher: its windows open over it, as a phone has only one. */
export const getPopupScript = (): string => `var closeLabel = ${JSON.stringify(t('standard.Close'))};${popupScript}`;
