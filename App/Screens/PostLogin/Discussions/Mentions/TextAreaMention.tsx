import { StyleSheet, View } from 'react-native';

import { IconButton } from 'App/Components/Buttons/IconButton';
import { ListSimpleItem } from 'App/Components/Lists/ListSimpleItem';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import { Spacing } from 'App/Theme/Metrics';

import { Section } from '../shared/Section';
import { EditingArea } from './EditingArea';
import { Foot } from './Foot';
import { MentionField } from './MentionField';
import { getMentionTitle, MentionItems, MentionTypes } from './MentionView';
import type { MentionInput } from './useMention';

interface TextAreaMentionProps {
  input: MentionInput;
  placeholder: string;
  testID: string;
}

/** An editor that fills its screen. */
export const TextAreaMention = ({ input, placeholder, testID }: TextAreaMentionProps) => {
  const { editor, searchedType, onEvent } = input;
  return (
    <EditingArea style={styles.fill}>
      <Section fills style={styles.text}>
        <MentionField {...input.field} fills label={placeholder} placeholder={placeholder} testID={testID} />
      </Section>
      {searchedType && (
        <View style={styles.panel}>
          <Section hasLine fills>
            <View style={styles.header}>
              <TypographyText typography="title_03" role="heading" style={styles.fill}>
                {getMentionTitle(searchedType)}
              </TypographyText>
              <IconButton
                name="close"
                testID="ask_the_expert-mention_button"
                onPress={() => onEvent({ type: 'panelClosed' })}
              />
            </View>
            <MentionItems input={input} />
          </Section>
        </View>
      )}
      {input.isEnabled && !searchedType && (
        <Foot>
          <Section hasLine>
            {editor.panel ? (
              <MentionTypes input={input} />
            ) : (
              <ListSimpleItem
                title={t('mobile.Mention Channels, Assets or Users')}
                leftIcon="alternate-email"
                onPress={() => onEvent({ type: 'toggled' })}
              />
            )}
          </Section>
        </Foot>
      )}
    </EditingArea>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  text: { paddingTop: Spacing.sm },
  panel: { flex: 3 },
  header: { flexDirection: 'row', alignItems: 'center', padding: Spacing.xs, paddingStart: Spacing.md },
});
