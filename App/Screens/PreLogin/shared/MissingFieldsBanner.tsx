import { InlineNotification } from 'App/Components/Feedback/InlineNotification';
import { t } from 'App/I18n/i18n';

/** How much is still missing of what was at the last try to send a form. */
export const MissingFieldsBanner = ({ count }: { count: number }) =>
  count > 0 ? (
    <InlineNotification
      type="error"
      isInset
      title={t('standard.{count_error} Error - Saving changes not possible', { count_error: count })}
      subtitle={t('standard.Please fill in the required fields correctly to proceed')}
    />
  ) : null;
