import type { ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { RippleTouchable } from 'App/Components/Buttons/RippleTouchable';
import { BadgeStatus } from 'App/Components/Feedback/Badge';
import { Avatar, AVATAR_STYLES } from 'App/Components/Media/Avatar';
import { SimpleHtmlView } from 'App/Components/Text/SimpleHtmlView';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Radius, Spacing } from 'App/Theme/Metrics';

import { CommentFooter } from './CommentFooter';
import type { CommentFooterProps } from './CommentFooter';

export interface CommentBubbleProps extends Partial<CommentFooterProps> {
  /** "html": the body has links and mentions, or other HTML. */
  mode?: 'text' | 'html';
  onLinkPress?: (url: string) => void;
  avatar?: { firstname?: string; uri?: string };
  /** A line above the bubble. */
  type?: string;
  /** The author. */
  title?: string;
  badgeText?: string;
  badgeTheme?: string;
  footerLabel?: string;
  onPress?: () => void;
  children?: ReactNode;
  testID?: string;
}

const Body = ({ mode, onLinkPress, children }: Pick<CommentBubbleProps, 'mode' | 'onLinkPress' | 'children'>) => {
  if (typeof children !== 'string') return children;
  if (mode !== 'html') return <TypographyText>{children}</TypographyText>;
  return (
    <SimpleHtmlView
      isByLearner
      typography="body"
      baseFontColor={ColorsHelper.get('color_typography_primary')}
      onLinkPress={onLinkPress}
    >
      {children}
    </SimpleHtmlView>
  );
};

export const CommentBubble = ({
  id = 'comment',
  mode = 'text',
  onLinkPress,
  avatar,
  type,
  title,
  badgeText,
  badgeTheme,
  footerLabel,
  onPress,
  children,
  testID,
  ...footer
}: CommentBubbleProps) => {
  const bubble = [styles.bubble, { backgroundColor: ColorsHelper.get('color_layout_subtle') }];
  const content = (
    <>
      {title || (badgeText && badgeTheme) ? (
        <View style={styles.head}>
          {title ? (
            <TypographyText typography="title_05" numberOfLines={10} style={styles.title}>
              {title}
            </TypographyText>
          ) : null}
          {badgeText && badgeTheme ? <BadgeStatus isOnSubtle text={badgeText} theme={badgeTheme} /> : null}
        </View>
      ) : null}
      <Body mode={mode} onLinkPress={onLinkPress}>
        {children}
      </Body>
      {footerLabel ? (
        <TypographyText typography="subtitle" color="secondary" style={styles.footerLabel}>
          {footerLabel}
        </TypographyText>
      ) : null}
    </>
  );
  return (
    <View testID={testID} style={styles.comment}>
      {type ? (
        <TypographyText typography="link_02" color="secondary" style={[styles.type, !!avatar && styles.besideAvatar]}>
          {type}
        </TypographyText>
      ) : null}
      <View style={styles.row}>
        {avatar ? <Avatar size="sm" firstname={avatar.firstname} source={{ uri: avatar.uri }} /> : null}
        <View style={styles.column}>
          {onPress ? (
            <RippleTouchable
              // Links within the text stay reachable: on phones a pressable would swallow them.
              accessible={Platform.OS === 'web' || mode === 'text'}
              role={mode === 'text' ? 'button' : 'group'}
              testID={`${id}_bubble`}
              rippleOpacity={0.05}
              onPress={onPress}
              style={bubble}
            >
              {content}
            </RippleTouchable>
          ) : (
            <View style={bubble}>{content}</View>
          )}
          <CommentFooter {...footer} id={id} />
        </View>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  comment: { width: '100%', maxWidth: 600 },
  row: { flexDirection: 'row', gap: Spacing.xs },
  column: { flex: 1, minWidth: 0 },
  type: { paddingHorizontal: Spacing.md, paddingBottom: Spacing.xxs },
  besideAvatar: { marginStart: AVATAR_STYLES.sm.size + Spacing.xs },
  bubble: {
    paddingHorizontal: Spacing.md,
    paddingVertical: Spacing.sm,
    gap: 6,
    borderRadius: Radius.radius_large,
    borderTopStartRadius: 4,
  },
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: Spacing.xs,
    rowGap: Spacing.xxs,
  },
  title: { flexShrink: 1 },
  footerLabel: { marginTop: 2 },
});
