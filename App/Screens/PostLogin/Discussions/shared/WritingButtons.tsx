import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Button } from 'App/Components/Buttons/Button';
import { t } from 'App/I18n/i18n';
import { Spacing } from 'App/Theme/Metrics';

/** What the page of a course or an asset lets the learner write, and its way to the discussion. */
export interface DiscussionOffers {
  hasComments: boolean;
  hasQuestions: boolean;
  /** With `write` the discussion opens with its keyboard. */
  showComments: (write?: 'comment' | 'question') => void;
}

/** On narrower phones the two buttons would take a line each. */
const WIDTH_FOR_ICONS = 360;

export const WritingButtons = ({ offers, idPrefix }: { offers: DiscussionOffers; idPrefix: string }) => {
  const { hasComments, hasQuestions, showComments } = offers;
  const hasIcons = useWindowDimensions().width >= WIDTH_FOR_ICONS;
  return (
    <View style={styles.row}>
      {hasQuestions && (
        <View style={styles.button}>
          <Button.Text
            label={t('app5813.Ask the Expert')}
            icon={hasIcons ? 'ask-expert' : undefined}
            textStyle="none"
            fullWidth
            onPress={() => showComments('question')}
            accessibilityLabel={`${idPrefix}_Ask_Expert_Button`}
          />
        </View>
      )}
      {hasComments && (
        <View style={styles.button}>
          <Button.Text
            label={t('event_manager.New Comment')}
            icon={hasIcons ? 'new-comment' : undefined}
            textStyle="none"
            fullWidth
            onPress={() => showComments('comment')}
            accessibilityLabel={`${idPrefix}_New_Comment_Button`}
          />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -Spacing.sm, marginVertical: -Spacing.xxs },
  button: { flexGrow: 1 },
});
