import { t } from 'App/I18n/i18n';
import type { ToReason } from 'App/Requests/useRefusal';
import { ErrorCodes } from 'App/Utils/Errors/ErrorCodes';

/** Why the platform doesn't show an asset, or what people say about it. */
export const toAssetRefusal: ToReason = ({ code }) =>
  t(code === ErrorCodes.FORBIDDEN_ERROR ? 'app5813.Private assets' : 'mobile.Whoops, there is nothing here');
