import { View } from 'react-native';

import { BlankSlate } from 'App/Components/Feedback/BlankSlate';
import { ListSimpleItem } from 'App/Components/Lists/ListSimpleItem';
import { t } from 'App/I18n/i18n';
import { CourseReducerSelectors } from 'App/Store/Course/selectors';
import { useAppSelector } from 'App/Store/hooks';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';
import { Icons } from 'App/Theme/Icons';

import { ThreadPreview } from '../../Discussions/shared/ThreadPreview';
import { EdgeToEdge, Section } from './sections';
import type { CourseWidgets } from './useCourseWidgets';

interface WidgetSectionProps {
  widgets: CourseWidgets;
}

const MoreRow = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <EdgeToEdge>
    <ListSimpleItem
      type="custom"
      title={title}
      rightIcon={Icons.get('chevron-right')}
      onPress={onPress}
      accessibilityLabel={title}
    />
  </EdgeToEdge>
);

export const FileRepository = ({ widgets }: WidgetSectionProps) =>
  widgets.hasFileRepository && (
    <Section title={t('standard.File repository area')}>
      <MoreRow title={t('mobile.View all items')} onPress={widgets.showFiles} />
    </Section>
  );

const getDiscussionTexts = ({ hasComments, hasQuestions }: CourseWidgets) => {
  if (!hasQuestions) return { title: t('mobile.Last Comment'), more: t('mobile.View all comments') };
  if (!hasComments) return { title: t('mobile.Last Question'), more: t('mobile.View All Answers') };
  return { title: t('mobile.Comments and Questions'), more: t('mobile.View all comments and questions') };
};

/** The newest comment or question, and the way to all of them. */
export const Discussion = ({ widgets }: WidgetSectionProps) => {
  const { courseId, hasComments, hasQuestions, showComments } = widgets;
  const threads = useAppSelector((state) => CourseReducerSelectors.getNewestThreads(state, { courseId }));
  const user = useAppSelector(SessionReducerSelectors.getCommentUser);
  if (!hasComments && !hasQuestions) return null;

  const [newest] = threads;
  const { title, more } = getDiscussionTexts(widgets);
  const showAll = () => showComments();
  return (
    <Section title={title}>
      {newest ? (
        <View testID="Course_Last_Comment_Item">
          <ThreadPreview thread={newest} user={user} onPressBody={showAll} />
        </View>
      ) : (
        <BlankSlate
          type="svg"
          svg="Hello"
          size="medium"
          title={t('mobile.No comments yet')}
          subtitle={t('mobile.Be the first to leave your feedback')}
        />
      )}
      {threads.length > 1 && <MoreRow title={more} onPress={showAll} />}
    </Section>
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
