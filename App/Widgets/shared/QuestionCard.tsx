import { StyleSheet, View } from 'react-native';

import { Button } from 'App/Components/Buttons/Button';
import { ListAvatarItem, type ListAvatarItemProps } from 'App/Components/Lists/ListAvatarItem';
import { ListSimpleItem } from 'App/Components/Lists/ListSimpleItem';
import { ElevationStyles } from 'App/Components/shared/ElevationStyles';
import { t } from 'App/I18n/i18n';
import { QuestionText, RelatedContent } from 'App/Pages/Cards/QuestionText';
import type { QuestionActivityModel } from 'App/Pages/Layouts/ActivityModels.types';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Borders, LayoutMetrics, Radius, Spacing } from 'App/Theme/Metrics';

/** A question in a feed: who asked what about what, and the ways to its answers. */
export const QuestionCard = ({ model }: { model: QuestionActivityModel<ListAvatarItemProps> }) => {
  const line = [styles.line, { borderColor: ColorsHelper.get('color_border_neutral') }];
  return (
    <View
      testID={`question-${model.id}`}
      style={[
        styles.card,
        ElevationStyles.get(LayoutMetrics.CARD_ELEVATION),
        { backgroundColor: ColorsHelper.get('color_layout_surface') },
      ]}
    >
      <View style={styles.clip}>
        <ListAvatarItem {...model.avatar} />
        <View style={styles.text}>
          <QuestionText html={model.title} onLinkPress={model.onLinkPress} />
        </View>
        <View style={styles.related}>
          <View style={styles.grow}>
            {model.relatedContent ? (
              <RelatedContent title={model.relatedContent} onPress={model.onPressRelated} />
            ) : null}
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
          <View style={line}>
            <ListSimpleItem type="custom" title={t('mobile.View All Answers')} onPress={model.onPressFooter} />
          </View>
        )}
        {model.canAnswerEnabled && (
          <View style={[line, styles.button]}>
            <Button.Text fullWidth label={t('app5813.Answer')} icon="new-comment" onPress={model.onPressButton} />
          </View>
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  card: { borderRadius: Radius.radius_large },
  clip: { borderRadius: Radius.radius_large, overflow: 'hidden', paddingTop: Spacing.xxs },
  text: { paddingHorizontal: Spacing.md, paddingTop: Spacing.xxs },
  related: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    paddingStart: Spacing.md,
    paddingEnd: Spacing.xxs,
    paddingVertical: Spacing.sm,
  },
  grow: { flex: 1 },
  line: { borderTopWidth: Borders.size_border_sm },
  button: { padding: Spacing.xxs },
});
