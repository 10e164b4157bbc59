import { StyleSheet, View } from 'react-native';

import { Button } from 'App/Components/Buttons/Button';
import { ListAvatarItem, type ListAvatarItemProps } from 'App/Components/Lists/ListAvatarItem';
import { ListSimpleItem } from 'App/Components/Lists/ListSimpleItem';
import { t } from 'App/I18n/i18n';
import { QuestionText, RelatedContent } from 'App/Pages/Cards/QuestionText';
import type { QuestionActivityModel } from 'App/Pages/Layouts/ActivityModels.types';
import { Spacing } from 'App/Theme/Metrics';

import { FeedCard, FeedCardSection } from './FeedCard';

/** A question in a feed: who asked what about what, and the ways to its answers. */
export const QuestionCard = ({ model }: { model: QuestionActivityModel<ListAvatarItemProps> }) => (
  <FeedCard testID={`question-${model.id}`}>
    <ListAvatarItem {...model.avatar} />
    <View style={styles.text}>
      <QuestionText html={model.title} onLinkPress={model.onLinkPress} />
    </View>
    <View style={styles.related}>
      <View style={styles.grow}>
        {model.relatedContent ? <RelatedContent title={model.relatedContent} onPress={model.onPressRelated} /> : null}
      </View>
      {model.canBeFollowed && (
        <Button.Text
          theme="secondary"
          label={t(model.followed ? 'standard.Following' : 'standard.Follow')}
          icon={model.followed ? 'eye-done' : 'eye'}
          onPress={model.onPressFollow}
        />
      )}
    </View>
    {model.hasSubItems && (
      <FeedCardSection>
        <ListSimpleItem type="custom" title={t('mobile.View All Answers')} onPress={model.onPressFooter} />
      </FeedCardSection>
    )}
    {model.canAnswerEnabled && (
      <FeedCardSection style={styles.button}>
        <Button.Text fullWidth label={t('app5813.Answer')} icon="new-comment" onPress={model.onPressButton} />
      </FeedCardSection>
    )}
  </FeedCard>
);

const styles = StyleSheet.create({
  text: { paddingHorizontal: Spacing.md, paddingTop: Spacing.xxs },
  related: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    paddingStart: Spacing.md,
    paddingEnd: Spacing.xxs,
    paddingVertical: Spacing.sm,
  },
  grow: { flex: 1 },
  button: { padding: Spacing.xxs },
});
