import { consentRoutes } from './account/consents';
import { mailRoutes } from './account/mail';
import { profileRoutes } from './account/profileRoutes';
import { registrationRoutes } from './account/registrationRoutes';
import { accountRoutes } from './account/routes';
import { userFieldRoutes } from './account/userFields';
import { activityRoutes } from './activity/routes';
import { assetRoutes } from './assets/routes';
import { calendarRoutes } from './calendar/routes';
import { catalogRoutes } from './catalogs/routes';
import { cdnRoutes } from './cdn/routes';
import { channelRoutes } from './channels/routes';
import { checklistRoutes } from './checklists/routes';
import { configurationRoutes } from './configuration/routes';
import { contributionRoutes } from './contributions/routes';
import { courseFileRoutes } from './courseFiles/routes';
import { courseRoutes } from './courses/routes';
import { courseSessionRoutes } from './courseSessions/routes';
import { discussionRoutes } from './discussions/routes';
import { downloadRoutes } from './downloads/routes';
import { gamificationRoutes } from './gamification/routes';
import { identityRoutes } from './identity/routes';
import { learningPlanRoutes } from './learningPlans/routes';
import { linkPreviewRoutes } from './linkPreviews/routes';
import { mediaRoutes } from './media/routes';
import { overviewRoutes } from './overview/routes';
import { pageRoutes } from './pages/routes';
import { pictureRoutes } from './pictures/routes';
import { playerRoutes } from './players/routes';
import { playlistRoutes } from './playlists/routes';
import { joinRoutes } from './routing';
import { searchRoutes } from './search/routes';
import { siteRoutes } from './site/routes';
import { skillRoutes } from './skills/routes';
import { taskRoutes } from './tasks/routes';
import { uploadRoutes } from './uploads/routes';
import { videoServiceRoutes } from './videoServices/routes';

/** Everything that the sandbox answers, on both origins; each feature adds its own list. */
export const routes = joinRoutes([
  ...siteRoutes,
  ...cdnRoutes,
  ...accountRoutes,
  ...registrationRoutes,
  ...consentRoutes,
  ...userFieldRoutes,
  ...mailRoutes,
  ...identityRoutes,
  ...profileRoutes,
  ...configurationRoutes,
  ...pageRoutes,
  ...courseRoutes,
  ...courseFileRoutes,
  ...courseSessionRoutes,
  ...calendarRoutes,
  ...catalogRoutes,
  ...learningPlanRoutes,
  ...assetRoutes,
  ...channelRoutes,
  ...playlistRoutes,
  ...discussionRoutes,
  ...activityRoutes,
  ...checklistRoutes,
  ...taskRoutes,
  ...overviewRoutes,
  ...linkPreviewRoutes,
  ...contributionRoutes,
  ...gamificationRoutes,
  ...searchRoutes,
  ...skillRoutes,
  ...uploadRoutes,
  ...pictureRoutes,
  ...playerRoutes,
  ...downloadRoutes,
  ...mediaRoutes,
  ...videoServiceRoutes,
]);
