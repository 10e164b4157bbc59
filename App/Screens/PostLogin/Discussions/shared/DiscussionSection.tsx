import type { ReactNode } from 'react';
import { View } from 'react-native';

import { BlankSlate } from 'App/Components/Feedback/BlankSlate';
import { t } from 'App/I18n/i18n';
import type { CommentItem, ThreadType } from 'App/Mappers/Comments/records';
import { MoreRow, Section } from 'App/Pages/Layouts/Parallax/sections';
import { useAppSelector } from 'App/Store/hooks';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';

import type { CommentItemViewProps } from './CommentItemView';
import { ThreadPreview } from './ThreadPreview';

/** What the page of a course or an asset lets the learner write, and its way to the discussion. */
export interface DiscussionOffers {
  hasComments: boolean;
  hasQuestions: boolean;
  /** With `write` the discussion opens with its keyboard. */
  showComments: (write?: ThreadType) => void;
}

interface DiscussionSectionProps
  extends DiscussionOffers, Pick<CommentItemViewProps, 'onPressLike' | 'onPressDislike' | 'onLinkPress'> {
  /** The newest first. */
  threads: readonly CommentItem[];
  /** Takes the place of "No comments yet" while it is not known whether there are any. */
  placeholder?: ReactNode;
  testID: string;
}

const getTexts = (hasComments: boolean, hasQuestions: boolean) => {
  if (!hasQuestions) return { title: t('mobile.Last Comment'), more: t('mobile.View all comments') };
  if (!hasComments) return { title: t('mobile.Last Question'), more: t('mobile.View All Answers') };
  return { title: t('mobile.Comments and Questions'), more: t('mobile.View all comments and questions') };
};

const NoComments = () => (
  <BlankSlate
    type="svg"
    svg="Hello"
    size="medium"
    title={t('mobile.No comments yet')}
    subtitle={t('mobile.Be the first to leave your feedback')}
  />
);

/** The newest comment or question, and the way to all of them. */
export const DiscussionSection = ({
  threads,
  hasComments,
  hasQuestions,
  showComments,
  placeholder,
  testID,
  ...handlers
}: DiscussionSectionProps) => {
  const user = useAppSelector(SessionReducerSelectors.getCommentUser);
  if (!hasComments && !hasQuestions) return null;

  const [newest] = threads;
  const { title, more } = getTexts(hasComments, hasQuestions);
  const showAll = () => showComments();
  return (
    <Section title={title}>
      {newest ? (
        <View testID={testID}>
          <ThreadPreview {...handlers} thread={newest} user={user} onPressBody={showAll} />
        </View>
      ) : (
        (placeholder ?? <NoComments />)
      )}
      {threads.length > 1 && <MoreRow title={more} onPress={showAll} />}
    </Section>
  );
};
