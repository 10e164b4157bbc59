import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Button } from 'App/Components/Buttons/Button';
import { t } from 'App/I18n/i18n';
import { CommentItemType, type ThreadType } from 'App/Mappers/Comments/records';
import { Spacing } from 'App/Theme/Metrics';

interface WritingButtonsProps {
  hasComments: boolean;
  hasQuestions: boolean;
  onPress: (type: ThreadType) => void;
  disabled?: boolean;
  /** Set in the bottom bar of such a page, whose edges are wider than the buttons need. */
  page?: 'Asset' | 'Course';
  /** The room that the window has beside them at each side. */
  margin?: number;
}

/** With less room the two buttons would take a line each. */
const ROOM_FOR_ICONS = 350;

/** They begin a question to an expert and a comment. */
export const WritingButtons = (props: WritingButtonsProps) => {
  const { hasComments, hasQuestions, onPress, disabled, page, margin = 0 } = props;
  const hasIcons = useWindowDimensions().width - 2 * (margin + Spacing.xxs) >= ROOM_FOR_ICONS;
  const buttons = [
    {
      type: CommentItemType.QUESTION,
      isOffered: hasQuestions,
      label: t('app5813.Ask the Expert'),
      icon: 'ask-expert',
      id: page ? `${page}_Ask_Expert_Button` : 'Asset-Ask-Expert',
    },
    {
      type: CommentItemType.COMMENT,
      isOffered: hasComments,
      label: t('event_manager.New Comment'),
      icon: 'new-comment',
      id: page ? `${page}_New_Comment_Button` : 'Asset-New-Comment',
    },
  ] as const;
  return (
    <View style={[styles.row, page && styles.inFooter]}>
      {buttons.map(
        ({ type, isOffered, label, icon, id }) =>
          isOffered && (
            <View key={type} style={styles.button}>
              <Button.Text
                label={label}
                icon={hasIcons ? icon : undefined}
                textStyle="none"
                fullWidth
                disabled={disabled}
                onPress={() => onPress(type)}
                testID={id}
              />
            </View>
          ),
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', padding: Spacing.xxs },
  inFooter: { padding: 0, marginHorizontal: -Spacing.sm, marginVertical: -Spacing.xxs },
  button: { flexGrow: 1 },
});
