import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from 'App/Components/Buttons/Button';
import { useSteady } from 'App/Components/hooks/useSteady';
import { VectorIcon } from 'App/Components/Media/VectorIcon';
import { t } from 'App/I18n/i18n';
import { Icons } from 'App/Theme/Icons';
import type { GlyphName } from 'App/Theme/Icons';
import { Spacing } from 'App/Theme/Metrics';

import { CardStrip } from './CardStrip';
import type { StreamData } from './LayoutModels.types';
import type { StreamProps } from './Stream';
import { StreamTitles } from './StreamTitles';

interface Notice {
  icon: GlyphName;
  /** Ends the button's label for test tools. */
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
        accessibilityLabel={`stream-${title}-follow`}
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
      accessibilityLabel={`stream-${title}-already followed-notification_${(notice ?? otherNotice).word}`}
      onPress={() => onPressUnfollowing?.(id, title)}
    />
  );
};

/** The row of a channel that can be followed. */
export const FollowedStream = memo(({ stream, layoutParams, ...strip }: StreamProps) => {
  const { id, header, icon, cards, onPressSeeAll } = stream;
  const { title } = header;
  const { width, headerHeight, footerHeight } = layoutParams.streams.followStreamParams;
  const seeAll = useSteady(() => onPressSeeAll(id));
  return (
    <View style={{ width, marginHorizontal: (layoutParams.widgetWidth - width) / 2 }}>
      <View
        style={[
          styles.header,
          {
            height: headerHeight,
            marginStart: layoutParams.streams.header.width,
            marginEnd: layoutParams.streams.footer.width - Spacing.sm,
          },
        ]}
      >
        {icon ? (
          <View style={[styles.icon, { backgroundColor: icon.background }]}>
            <VectorIcon icon={icon.font} size={18} color={icon.color} />
          </View>
        ) : null}
        <StreamTitles header={header} accessibilityLabel={`stream-${title}`} />
        <FollowButton stream={stream} />
      </View>
      <CardStrip {...strip} title={title} cards={cards} layoutParams={layoutParams} onPressSeeAll={seeAll} />
      <View style={[styles.footer, { height: footerHeight, marginStart: layoutParams.streams.header.width }]}>
        <Button.Text
          label={t('mobile.See all')}
          icon={Icons.get('chevron-right')}
          hasRightIcon
          accessibilityLabel={`stream-see_all-${title}`}
          onPress={seeAll}
        />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: Spacing.xs },
  icon: { width: 30, height: 30, borderRadius: 15, alignItems: 'center', justifyContent: 'center' },
  // The text of the button stands below the edge of the cards.
  footer: { alignItems: 'flex-start', start: -Spacing.sm },
});
