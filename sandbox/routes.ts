import { profileRoutes } from './account/profileRoutes';
import { accountRoutes } from './account/routes';
import { configurationRoutes } from './configuration/routes';
import { courseRoutes } from './courses/routes';
import { identityRoutes } from './identity/routes';
import { pageRoutes } from './pages/routes';
import { pictureRoutes } from './pictures/routes';
import type { Route } from './routing';
import { sessionRoutes } from './session/routes';
import { siteRoutes } from './site/routes';
import { uploadRoutes } from './uploads/routes';

/** Everything the platform answers; each feature adds its own list. */
export const routes: readonly Route[] = [
  ...siteRoutes,
  ...accountRoutes,
  ...identityRoutes,
  ...profileRoutes,
  ...configurationRoutes,
  ...pageRoutes,
  ...courseRoutes,
  ...uploadRoutes,
  ...pictureRoutes,
  // Last, so that the features which build the same endpoints in full answer first.
  ...sessionRoutes,
];
