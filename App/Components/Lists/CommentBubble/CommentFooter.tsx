import { StyleSheet, View } from 'react-native';

import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Spacing } from 'App/Theme/Metrics';

import { FooterControl } from './FooterControl';

export interface CommentFooterProps {
  id: string;
  timestamp?: string;
  likes?: number;
  dislikes?: number;
  myReaction?: 'like' | 'dislike' | string;
  onLike?: () => void;
  onDislike?: () => void;
  /** Absent: the comment can't be the best answer. */
  best?: boolean;
  onSelectBest?: () => void;
  isQuestion?: boolean;
  onReply?: () => void;
}

const isCount = (value: unknown): value is number => typeof value === 'number' && !Number.isNaN(value);

export const CommentFooter = ({
  id,
  timestamp,
  likes,
  dislikes,
  myReaction,
  onLike,
  onDislike,
  best,
  onSelectBest,
  isQuestion = false,
  onReply,
}: CommentFooterProps) => {
  const hasFooter = !!timestamp || isCount(likes) || isCount(dislikes) || best !== undefined || !!onReply;
  if (!hasFooter) return null;
  const liked = myReaction === 'like';
  const disliked = myReaction === 'dislike';
  const reply = t(isQuestion ? 'app5813.Answer' : 'standard.Reply');
  return (
    <View style={styles.footer}>
      {timestamp ? (
        <TypographyText typography="subtitle" color="secondary" style={styles.timestamp}>
          {timestamp}
        </TypographyText>
      ) : null}
      {isCount(likes) && (
        <FooterControl
          id={`${id}_like`}
          icon="thumb-up"
          text={String(likes)}
          spoken={`👍 ${likes}`}
          isOn={liked}
          color={liked ? ColorsHelper.get('color_typography_success') : undefined}
          onPress={onLike}
        />
      )}
      {isCount(dislikes) && (
        <FooterControl
          id={`${id}_dislike`}
          icon="thumb-down"
          text={String(dislikes)}
          spoken={`👎 ${dislikes}`}
          isOn={disliked}
          color={disliked ? ColorsHelper.get('color_typography_error') : undefined}
          onPress={onDislike}
        />
      )}
      {best !== undefined && (
        <FooterControl
          id={`${id}_best`}
          icon={best ? 'star' : 'star-outline'}
          spoken={t('standard.Best Answer')}
          isOn={best}
          color={best ? ColorsHelper.get('color_accent_primary') : undefined}
          onPress={onSelectBest}
        />
      )}
      {onReply && <FooterControl id={`${id}_reply`} text={reply} spoken={reply} onPress={onReply} />}
    </View>
  );
};

const styles = StyleSheet.create({
  // Each line begins where the comment's text does, also one that begins with a control.
  footer: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', minHeight: 36, paddingStart: Spacing.xs },
  timestamp: { paddingStart: Spacing.xs, paddingEnd: Spacing.xxs },
});
