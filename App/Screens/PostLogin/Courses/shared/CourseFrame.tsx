import { ParallaxLayout, type ParallaxTab } from 'App/Pages/Layouts/Parallax';

import { getAdditionalBadges } from './courseFacts';
import { CourseFooter, type CourseFooterProps } from './CourseFooter';

/** A course of any kind: its picture, the body's tabs, and the footer with the body's button. */
export const CourseFrame = ({ tabs, ...footer }: CourseFooterProps & { tabs: readonly ParallaxTab[] }) => {
  const { course, headerActions, activeTab, onChangeTab, leave } = footer.visit;
  const lastTab = tabs.filter(({ hidden }) => !hidden).length - 1;
  return (
    <>
      <ParallaxLayout
        title={course.name}
        type={course.type}
        typeLabel={course.type}
        imageUrl={course.thumbnail || undefined}
        additionalBadges={getAdditionalBadges(course)}
        actions={headerActions}
        onBackPress={leave}
        tabs={tabs}
        activeTab={Math.min(activeTab, lastTab)}
        onChangeTab={onChangeTab}
        testID="course-scrollview"
      />
      <CourseFooter {...footer} />
    </>
  );
};
