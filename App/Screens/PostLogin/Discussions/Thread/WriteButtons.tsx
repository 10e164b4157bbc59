import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Button } from 'App/Components/Buttons/Button';
import { t } from 'App/I18n/i18n';
import { CommentItemType, type ThreadType } from 'App/Mappers/Comments/records';
import { Spacing } from 'App/Theme/Metrics';

import { Section } from '../shared/Section';

const buttons = [
  { type: CommentItemType.QUESTION, label: 'app5813.Ask the Expert', icon: 'ask-expert', id: 'Asset-Ask-Expert' },
  { type: CommentItemType.COMMENT, label: 'event_manager.New Comment', icon: 'new-comment', id: 'Asset-New-Comment' },
] as const;

/** On a narrower screen the labels need the room of the icons. */
const WIDTH_FOR_ICONS = 360;

interface WriteButtonsProps {
  /** Which kinds of thread may be begun. */
  offers: Record<ThreadType, boolean>;
  disabled: boolean;
  onPress: (type: ThreadType) => void;
}

export const WriteButtons = ({ offers, disabled, onPress }: WriteButtonsProps) => {
  const hasIcons = useWindowDimensions().width >= WIDTH_FOR_ICONS;
  const offered = buttons.filter(({ type }) => offers[type]);
  if (!offered.length) return null;
  return (
    <Section hasLine style={styles.row}>
      {offered.map(({ type, label, icon, id }) => (
        <View key={type} style={styles.cell}>
          <Button.Text
            fullWidth
            label={t(label)}
            icon={hasIcons ? icon : undefined}
            accessibilityLabel={id}
            disabled={disabled}
            onPress={() => onPress(type)}
          />
        </View>
      ))}
    </Section>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', padding: Spacing.xxs },
  cell: { flex: 1 },
});
