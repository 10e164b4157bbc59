import { BlankSlate } from 'App/Components/Feedback/BlankSlate';
import { t } from 'App/I18n/i18n';
import { MoreRow, Section } from 'App/Pages/Layouts/Parallax/sections';
import { CourseReducerSelectors } from 'App/Store/Course/selectors';
import { useAppSelector } from 'App/Store/hooks';

import { DiscussionSection } from '../../Discussions/shared/DiscussionSection';
import type { CourseWidgets } from './useCourseWidgets';

interface WidgetSectionProps {
  widgets: CourseWidgets;
}

export const FileRepository = ({ widgets }: WidgetSectionProps) =>
  widgets.hasFileRepository && (
    <Section title={t('standard.File repository area')}>
      <MoreRow title={t('mobile.View all items')} onPress={widgets.showFiles} />
    </Section>
  );

export const Discussion = ({ widgets: { courseId, hasComments, hasQuestions, showComments } }: WidgetSectionProps) => {
  const threads = useAppSelector((state) => CourseReducerSelectors.getNewestThreads(state, { courseId }));
  return (
    <DiscussionSection
      threads={threads}
      hasComments={hasComments}
      hasQuestions={hasQuestions}
      showComments={showComments}
      testID="Course_Last_Comment_Item"
    />
  );
};

export const VirtualLab = ({ widgets }: WidgetSectionProps) =>
  widgets.hasVirtualLab && (
    // The name of a product, the same in every language.
    <Section title="Virtual Lab">
      <BlankSlate
        type="svg"
        svg="Denied"
        size="medium"
        title={t('mobile.Virtual Lab not available on mobile app')}
        subtitle={t('mobile.You can enjoy the Virtual Lab tool from your desktop platform')}
      />
    </Section>
  );
