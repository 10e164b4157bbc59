import { useLinkOpener } from 'App/Components/Text/Html/useLinkOpener';
import { useTextLinks } from 'App/Pages/Links/useTextLinks';

import type { CourseRules } from './courseRules';

export const useDescriptionLinks = ({ followsPlatformLinks }: CourseRules) => {
  const { onLinkPress } = useTextLinks();
  const openOutside = useLinkOpener();
  return followsPlatformLinks ? onLinkPress : openOutside;
};
