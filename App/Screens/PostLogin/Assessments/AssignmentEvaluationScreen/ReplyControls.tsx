import { View } from 'react-native';

import { IconButton } from 'App/Components/Buttons/IconButton';
import { RippleTouchable } from 'App/Components/Buttons/RippleTouchable';
import { Spinner } from 'App/Components/Feedback/Spinner';
import { CommentBubble } from 'App/Components/Lists/CommentBubble';
import { Avatar, AVATAR_STYLES } from 'App/Components/Media/Avatar';
import { themedStyles } from 'App/Components/shared/themedStyles';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import type { Author } from 'App/Mappers/Assignment/records';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { LayoutMetrics, Radius, Spacing, TOUCH_TARGET } from 'App/Theme/Metrics';

import { BareTextInput } from '../shared/BareTextInput';
import type { Reply } from './useReply';

/** Under the feedback: the learner's reply, or the way to write it. */
export const ReplySection = ({ reply, learner }: { reply: Reply; learner: Author }) => {
  const styles = getStyles();
  const { fullname, avatar, firstname, lastname } = learner;
  return (
    <View style={styles.section}>
      {reply.sent ? (
        <CommentBubble id="reply" title={fullname} avatar={{ firstname: fullname, uri: avatar }}>
          {reply.sent}
        </CommentBubble>
      ) : (
        <>
          <Avatar size="sm" source={{ uri: avatar }} firstname={firstname} lastname={lastname} />
          <RippleTouchable disabled={reply.isSending} staysReachable onPress={reply.openBar} style={styles.prompt}>
            <TypographyText color="secondary" numberOfLines={1} style={styles.promptText}>
              {(!reply.isBarOpen && reply.text.trim()) || t('mobile.Write your reply here')}
            </TypographyText>
            {reply.isSending && <Spinner relative size={16} thickness={2} />}
          </RippleTouchable>
        </>
      )}
    </View>
  );
};

export const ReplyBar = ({ reply }: { reply: Reply }) => {
  const styles = getStyles();
  const invitation = t('mobile.Write your reply here');
  return (
    <View style={styles.bar}>
      <View style={styles.barContent}>
        <BareTextInput
          testID="SEND_REPLY_INPUT"
          aria-label={invitation}
          placeholder={invitation}
          returnKeyType="send"
          enablesReturnKeyAutomatically
          value={reply.text}
          onChangeText={reply.setText}
          onSubmitEditing={reply.send}
          style={styles.input}
        />
        <IconButton name="send" disabled={!reply.canSend} onPress={reply.send} />
      </View>
    </View>
  );
};

const getStyles = themedStyles(() => ({
  section: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.xs,
    marginStart: AVATAR_STYLES.sm.size + Spacing.xs,
  },
  prompt: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.xs,
    minHeight: TOUCH_TARGET,
    paddingHorizontal: Spacing.md,
    borderWidth: 1,
    borderRadius: Radius.radius_pill,
    borderColor: ColorsHelper.get('color_border_control'),
    overflow: 'hidden',
  },
  promptText: { flex: 1 },
  bar: { alignItems: 'center', borderTopWidth: 1, borderTopColor: ColorsHelper.get('color_border_neutral') },
  barContent: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    maxWidth: LayoutMetrics.BOX_LAYOUT_WIDTH,
    paddingEnd: Spacing.xs,
  },
  input: { minHeight: 56, paddingHorizontal: Spacing.md },
}));
