import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from 'App/Components/Buttons/Button';
import { useSteady } from 'App/Components/hooks/useSteady';
import { VectorIcon } from 'App/Components/Media/VectorIcon';
import { t } from 'App/I18n/i18n';
import { Icons } from 'App/Theme/Icons';
import type { GlyphName } from 'App/Theme/Icons';
import { Spacing } from 'App/Theme/Metrics';

import type { StreamData } from './LayoutModels.types';
import { StreamFrame, type StreamProps } from './StreamFrame';
import { StreamTitles } from './StreamTitles';

interface Notice {
  icon: GlyphName;
  /** Ends the button's id for tests. */
  word: string;
}

const notices: Readonly<Record<string, Notice>> = {
  push: { icon: 'notifications-active', word: 'All' },
  digest: { icon: 'notifications', word: 'Digest' },
  none: { icon: 'notifications-off', word: 'None' },
};
const otherNotice: Notice = { icon: 'notifications-off', word: 'Off' };

const FollowButton = ({ stream }: { stream: StreamData }) => {
  const { id, header, followedStatus, notification, disabled, onPressFollow, onPressUnfollowing } = stream;
  const { title } = header;
  if (followedStatus === 'unfollowed') {
    return (
      <Button.Text
        label={t('app5813.Follow')}
        icon={Icons.get('plus')}
        disabled={disabled}
        testID={`stream-${title}-follow`}
        accessibilityLabel={`${t('app5813.Follow')}, ${title}`}
        onPress={() => onPressFollow?.(id, title)}
      />
    );
  }
  if (followedStatus !== 'followed') return null;
  const notice = notification ? (notices[notification] ?? otherNotice) : undefined;
  return (
    <Button.Text
      label={t('app5813.Following')}
      theme="secondary"
      icon={notice && Icons.get(notice.icon)}
      hasRightIcon
      disabled={disabled}
      testID={`stream-${title}-already followed-notification_${(notice ?? otherNotice).word}`}
      accessibilityLabel={`${t('app5813.Following')}, ${title}`}
      onPress={() => onPressUnfollowing?.(id, title)}
    />
  );
};

/** The row of a channel that can be followed. */
export const FollowedStream = memo((props: StreamProps) => {
  const { stream, layoutParams } = props;
  const { id, header, icon, onPressSeeAll } = stream;
  const { title } = header;
  const { header: edge, followStreamParams } = layoutParams.streams;
  const seeAll = useSteady(() => onPressSeeAll(id));
  return (
    <StreamFrame
      {...props}
      size={followStreamParams}
      onPressSeeAll={seeAll}
      buttonPadding={Spacing.sm}
      head={
        <>
          {icon ? (
            <View style={[styles.icon, { backgroundColor: icon.background }]}>
              <VectorIcon icon={icon.font} size={18} color={icon.color} />
            </View>
          ) : null}
          <StreamTitles header={header} testID={`stream-${title}`} />
          <FollowButton stream={stream} />
        </>
      }
    >
      <View style={[styles.footer, { height: followStreamParams.footerHeight, marginStart: edge.width }]}>
        <Button.Text
          label={t('mobile.See all')}
          icon={Icons.get('chevron-right')}
          hasRightIcon
          testID={`stream-see_all-${title}`}
          accessibilityLabel={`${t('mobile.See all')}, ${title}`}
          onPress={seeAll}
        />
      </View>
    </StreamFrame>
  );
});

const styles = StyleSheet.create({
  icon: { width: 30, height: 30, borderRadius: 15, alignItems: 'center', justifyContent: 'center' },
  // The text of the button stands below the edge of the cards.
  footer: { alignItems: 'flex-start', start: -Spacing.sm },
});
