import { RemoteConfig } from 'App/Platform/RemoteConfig';
import { NotBuiltYetScreen } from 'App/Screens/NotBuiltYetScreen';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppSelector } from 'App/Store/hooks';

/** Two screens serve the course route; the platform decides which, also while a course is open. */
export const CourseRoute = () => {
  const toggles = useAppSelector(AppConfigReducerSelectors.getFeatureToggles);
  const isILTEnabled = useAppSelector(AppConfigReducerSelectors.isILTEnabled);
  const hasVirtualSessions = isILTEnabled && RemoteConfig.get('VIRTUAL_ILT_ENABLED', { toggles });
  return hasVirtualSessions ? <NotBuiltYetScreen key="CourseScreen" /> : <NotBuiltYetScreen key="Course2Screen" />;
};
