import { useNotice } from 'App/Components/Overlays/ModalDialog/useNotice';
import { t } from 'App/I18n/i18n';
import { LOStatus } from 'App/Mappers/Course/statuses';
import type { DownloadedCourse } from 'App/Mappers/Download/records';
import { Screen } from 'App/Navigation/Screens';
import type { CardItem } from 'App/Pages/Cards/CardItem.types';
import { DownloadReducerSelectors } from 'App/Store/Download/selectors';
import { getOfflineContent, removeOfflineContent } from 'App/Store/Session/actions';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';
import { CardType } from 'App/Utils/Constants/CardType';
import { TYPE_CLASSROOM, TYPE_ELEARNING, TYPE_WEBINAR } from 'App/Utils/Constants/content';
import { formalStatusCheckBoxFilterForOfflineContentWidget } from 'App/Utils/Filters/OptionalFilters';

import type { WidgetProps } from '../shared/Widget.types';
import { DownloadGrid, type DownloadKind } from './DownloadGrid';

const KNOWN_KINDS = new Set([TYPE_ELEARNING, TYPE_CLASSROOM, TYPE_WEBINAR]);

const courses: DownloadKind<DownloadedCourse> = {
  read: getOfflineContent,
  selectItems: SessionReducerSelectors.getOfflineContent,
  selectKey: SessionReducerSelectors.getOfflineContentUUID,
  countArrived: DownloadReducerSelectors.countObjects,
  // The platform has two words for a course that has not been started.
  getFacts: ({ courseId, name, status }) => ({
    id: courseId,
    name,
    choice: status === LOStatus.NOT_STARTED ? 'subscribed' : status,
  }),
  getFilter: formalStatusCheckBoxFilterForOfflineContentWidget,
  remove: ({ id }, callbacks) => removeOfflineContent(id, callbacks),
};

/** The courses of which the learner has something on the device. */
export const OfflineContentWidget = ({ navigation, uidPage }: WidgetProps<'offlinecontentpage'>) => {
  const showNotice = useNotice();
  const open = (item: CardItem) => {
    if (item._type !== CardType.COURSE) return;
    if (KNOWN_KINDS.has(item.type)) navigation.push(Screen.COURSE_SCREEN, { courseId: item.courseId });
    else showNotice({ content: t('mobile.Coming soon') });
  };
  return <DownloadGrid kind={courses} uidPage={uidPage} onPressCard={open} />;
};
