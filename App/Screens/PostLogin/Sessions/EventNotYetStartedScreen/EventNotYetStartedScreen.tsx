import { BlankSlate } from 'App/Components/Feedback/BlankSlate';
import { t } from 'App/I18n/i18n';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import type { Screen } from 'App/Navigation/Screens';

import { SessionPage } from '../shared/SessionPage';
import { getOwnBeginText } from '../shared/timeTexts';
import { useEvent } from '../shared/useCourse';

export const EventNotYetStartedScreen = ({ route }: ScreenProps<typeof Screen.ILT_EVENT_NOT_YET_STARTED>) => {
  const { event } = useEvent(route.params);
  return (
    <SessionPage title={t('mobile.Web Event')} offlineBannerType="None" isCentred>
      <BlankSlate
        type="svg"
        svg="DateNotAvailable"
        size="large"
        title={t('mobile.Event not yet started')}
        subtitle={event && t('mobile.You will be able to join on {{date}}', { date: getOwnBeginText(event) })}
      />
    </SessionPage>
  );
};
