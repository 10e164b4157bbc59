import { StyleSheet, View } from 'react-native';

import type { CommentItem } from 'App/Mappers/Comments/records';
import { Spacing } from 'App/Theme/Metrics';

import { CommentItemView, REPLY_INDENT, type CommentItemViewProps } from './CommentItemView';

interface ThreadPreviewProps extends Pick<
  CommentItemViewProps,
  'user' | 'onPressBody' | 'onPressLike' | 'onPressDislike' | 'onLinkPress'
> {
  thread: CommentItem;
}

/** One thread on the page of a course or an asset: its head, and the best answer of a question. */
export const ThreadPreview = ({ thread, onPressBody, ...shared }: ThreadPreviewProps) => {
  const bestAnswer = thread.subItems.find(({ isTheBest }) => isTheBest);
  return (
    <View style={styles.thread}>
      <CommentItemView key={`${thread.type}-${thread.id}`} {...shared} comment={thread} onPressBody={onPressBody} />
      {bestAnswer && (
        <View style={styles.answer}>
          <CommentItemView key={bestAnswer.id} {...shared} comment={bestAnswer} />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  thread: { gap: Spacing.xs },
  answer: { marginStart: REPLY_INDENT },
});
