import { StyleSheet, View } from 'react-native';

import { ListAvatarItem } from 'App/Components/Lists/ListAvatarItem';
import { ExpandableHtml } from 'App/Components/Text/ExpandableHtml';
import type { CommentItem } from 'App/Mappers/Comments/records';
import { QuestionText, RelatedContent, toAskerRow } from 'App/Pages/Cards/QuestionText';
import { Spacing } from 'App/Theme/Metrics';

interface QuestionHeadProps {
  question: CommentItem;
  onLinkPress: (url: string) => void;
  onPressRelated: (question: CommentItem) => void;
}

export const QuestionHead = ({ question, onLinkPress, onPressRelated }: QuestionHeadProps) => (
  <View testID={`question-${question.id}`} style={styles.head}>
    <ListAvatarItem {...toAskerRow(question)} />
    <View style={styles.body}>
      <ExpandableHtml heightShrinked={100}>
        <QuestionText html={question.title} onLinkPress={onLinkPress} />
      </ExpandableHtml>
      {question.relatedContent ? (
        <RelatedContent
          title={question.relatedContent}
          onPress={question.relatedLink && (() => onPressRelated(question))}
        />
      ) : null}
    </View>
  </View>
);

const styles = StyleSheet.create({
  head: { paddingTop: Spacing.xs, paddingBottom: Spacing.md },
  body: { paddingHorizontal: Spacing.md, paddingTop: Spacing.xxs, gap: Spacing.sm },
});
