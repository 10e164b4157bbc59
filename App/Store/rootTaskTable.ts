import { accountTaskRows } from './Account/sagas';
import { activityOverviewTaskRows } from './ActivityOverview/sagas';
import { activityStreamTaskRows } from './ActivityStream/sagas';
import { allChannelsTaskRows } from './AllChannels/sagas';
import { answersTaskRows } from './Answers/sagas';
import { appConfigTaskRows } from './AppConfig/sagas';
import { assetTaskRows } from './Asset/sagas';
import { catalogsTaskRows } from './Catalogs/sagas';
import { cdnTaskRows } from './Cdn/sagas';
import { checklistTaskRows } from './Checklist/sagas';
import { contentWidgetsTaskRows } from './ContentWidgets/sagas';
import { contributeTaskRows } from './Contribute/sagas';
import { platformCallTaskRows } from './core/platformCall';
import type { TaskRow } from './core/taskRow';
import { courseTaskRows } from './Course/sagas';
import { customChannelsTaskRows } from './CustomChannels/sagas';
import { downloadTaskRows } from './Download/sagas';
import { fileRepositoryTaskRows } from './FileRepository/sagas';
import { gamificationTaskRows } from './Gamification/sagas';
import { learningObjectTaskRows } from './LearningObject/sagas';
import { learningPlanTaskRows } from './LearningPlan/sagas';
import { myCalendarTaskRows } from './MyCalendar/sagas';
import { myChannelTaskRows } from './MyChannel/sagas';
import { myChecklistsTaskRows } from './MyChecklists/sagas';
import { myCoursesAndLPTaskRows } from './MyCoursesAndLP/sagas';
import { myProfileWidgetTaskRows } from './MyProfileWidget/sagas';
import { networkTaskRows } from './Network/sagas';
import { offlineContentTaskRows } from './OfflineContent/sagas';
import { pagesTaskRows } from './Pages/sagas';
import { playlistTaskRows } from './Playlist/sagas';
import { policyTaskRows } from './Policy/sagas';
import { questionsAndAnswersTaskRows } from './QuestionsAndAnswers/sagas';
import { quizTaskRows } from './Quiz/sagas';
import { registrationTaskRows } from './Registration/sagas';
import { searchTaskRows } from './Search/sagas';
import { sessionTaskRows } from './Session/sagas';
import { skillsTaskRows } from './Skills/sagas';
import { startUpTaskRows } from './StartUp/sagas';
import { taskListTaskRows } from './TaskList/sagas';
import { taskListDetailsTaskRows } from './TaskListDetails/sagas';
import { termsAndConditionsTaskRows } from './TermsAndConditions/sagas';
import { timerTaskRows } from './Timer/sagas';

/** Every feature's task rows. Where one action stands in two rows, both tasks start, in this order. */
export const rootTaskTable: readonly TaskRow[] = [
  ...platformCallTaskRows,
  ...startUpTaskRows,
  ...appConfigTaskRows,
  ...cdnTaskRows,
  ...networkTaskRows,
  ...sessionTaskRows,
  ...pagesTaskRows,
  ...courseTaskRows,
  ...learningObjectTaskRows,
  ...downloadTaskRows,
  ...offlineContentTaskRows,
  ...myCoursesAndLPTaskRows,
  ...myProfileWidgetTaskRows,
  ...activityOverviewTaskRows,
  ...myCalendarTaskRows,
  ...taskListTaskRows,
  ...taskListDetailsTaskRows,
  ...gamificationTaskRows,
  ...allChannelsTaskRows,
  ...customChannelsTaskRows,
  ...contentWidgetsTaskRows,
  ...activityStreamTaskRows,
  ...learningPlanTaskRows,
  ...catalogsTaskRows,
  ...quizTaskRows,
  ...timerTaskRows,
  ...myChecklistsTaskRows,
  ...checklistTaskRows,
  ...assetTaskRows,
  ...myChannelTaskRows,
  ...contributeTaskRows,
  ...playlistTaskRows,
  ...questionsAndAnswersTaskRows,
  ...answersTaskRows,
  ...termsAndConditionsTaskRows,
  ...policyTaskRows,
  ...registrationTaskRows,
  ...accountTaskRows,
  ...searchTaskRows,
  ...fileRepositoryTaskRows,
  ...skillsTaskRows,
];
