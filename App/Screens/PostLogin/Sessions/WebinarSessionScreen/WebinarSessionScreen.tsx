import { t } from 'App/I18n/i18n';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import type { Screen } from 'App/Navigation/Screens';

import { SessionPage } from '../shared/SessionPage';
import { getWebinarSessions } from '../shared/sessionRules';
import { useCourse } from '../shared/useCourse';
import { WebinarSessionPanel } from '../shared/WebinarSessionPanel';

export const WebinarSessionScreen = ({ route: { params } }: ScreenProps<typeof Screen.WEBINAR_SESSION_DETAIL>) => {
  const session = getWebinarSessions(useCourse(params.courseId)).find(({ id }) => id === params.sessionId);
  return (
    <SessionPage title={t('statistic._VIEW_SESSION_DETAILS')}>
      {session && <WebinarSessionPanel session={session} />}
    </SessionPage>
  );
};
