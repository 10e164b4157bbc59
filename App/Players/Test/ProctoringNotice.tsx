import { InlineNotification } from 'App/Components/Feedback/InlineNotification';
import { t } from 'App/I18n/i18n';

export const ProctoringNotice = () => (
  <InlineNotification
    type="alert"
    title={t('mobile.Alert on proctoring')}
    subtitle={t(
      'mobile.Honorlock, a proctoring system, has been activated by your administrator to validate this test. Honorlock is not available on mobile devices, so you cannot take this test from mobile, but you need to use your desktop platform instead.',
    )}
  />
);
