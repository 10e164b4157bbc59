import { useLinkOpener } from 'App/Components/Text/Html/useLinkOpener';
import { NavigationHelper } from 'App/Pages/Links/NavigationHelper';
import { useLinkContext } from 'App/Pages/Links/useLinkContext';

import type { CourseRules } from './courseRules';

export const useDescriptionLinks = ({ followsPlatformLinks }: CourseRules) => {
  const context = useLinkContext();
  const openOutside = useLinkOpener();
  if (!followsPlatformLinks) return openOutside;
  return (destinationUrl: string) =>
    void NavigationHelper.openInternalOrExternalLink({ ...context, destinationUrl, openInANewTabWindow: true });
};
