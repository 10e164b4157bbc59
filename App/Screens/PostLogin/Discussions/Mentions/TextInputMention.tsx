import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { IconButton } from 'App/Components/Buttons/IconButton';
import { t } from 'App/I18n/i18n';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Spacing } from 'App/Theme/Metrics';

import { Section } from '../shared/Section';
import { EditingArea } from './EditingArea';
import { Foot } from './Foot';
import { MentionField } from './MentionField';
import { MentionItems, MentionTypes } from './MentionView';
import type { MentionInput } from './useMention';

interface TextInputMentionProps {
  input: MentionInput;
  placeholder: string;
  testID: string;
  /** Says above the text what it is written for. */
  banner?: ReactNode;
  sendButtonEnabled: boolean;
  onSend: () => void;
  onEndTyping: () => void;
}

/** The bar at the bottom of a discussion. While a mention is being chosen, it covers all that is above it. */
export const TextInputMention = (props: TextInputMentionProps) => {
  const { input, placeholder, testID, banner, sendButtonEnabled, onSend, onEndTyping } = props;
  const { editor, searchedType } = input;
  const canSend = sendButtonEnabled && editor.text !== '';
  return (
    <EditingArea
      onEndEditing={onEndTyping}
      style={[searchedType && StyleSheet.absoluteFill, { backgroundColor: ColorsHelper.get('color_layout_surface') }]}
    >
      {searchedType && (
        <Section fills>
          <MentionItems input={input} />
        </Section>
      )}
      {editor.panel === 'types' && (
        <Section hasLine>
          <MentionTypes input={input} />
        </Section>
      )}
      <Foot>
        {banner ? <Section hasLine>{banner}</Section> : null}
        <Section hasLine style={styles.row}>
          <MentionField {...input.field} label={placeholder} placeholder={placeholder} testID={testID} />
          {input.isEnabled && (
            <IconButton
              name={editor.panel ? 'cancel' : 'alternate-email'}
              accessibilityLabel={editor.panel ? undefined : t('mobile.Mention Channels, Assets or Users')}
              testID="ask_the_expert-mention_button"
              onPress={() => input.onEvent({ type: 'toggled' })}
            />
          )}
          <IconButton
            name="send"
            color={canSend ? ColorsHelper.get('color_accent_primary') : undefined}
            testID="ask_the_expert-send_button"
            disabled={!canSend}
            // Else a browser tells nobody of a press, and the text would lose the keyboard to it.
            staysReachable
            onPress={onSend}
          />
        </Section>
      </Foot>
    </EditingArea>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: Spacing.xxs,
    paddingVertical: Spacing.xxs,
    paddingEnd: Spacing.xs,
  },
});
