import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { RippleTouchable } from 'App/Components/Buttons/RippleTouchable';
import { useSteady } from 'App/Components/hooks/useSteady';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import type { CardItem } from 'App/Pages/Cards/CardItem.types';
import { Radius, Spacing, TOUCH_TARGET } from 'App/Theme/Metrics';

import { CardStrip } from './CardStrip';
import type { StreamData } from './LayoutModels.types';
import type { LayoutParams } from './layoutParams';
import { MAX_STREAM_FONT_SCALE, StreamTitles } from './StreamTitles';

export interface StreamProps {
  stream: StreamData;
  maxCardsToRender: number;
  onPressCard: (item: CardItem) => void;
  layoutParams: LayoutParams;
  isPlaceholder: boolean;
}

/** A titled row of cards with a way to all of them. */
export const Stream = memo(({ stream, layoutParams, ...strip }: StreamProps) => {
  const { id, header, cards, onPressSeeAll } = stream;
  const { title } = header;
  const { width, headerHeight } = layoutParams.streams.defaultStreamParams;
  const seeAll = useSteady(() => onPressSeeAll(id));
  return (
    <View style={{ width, marginHorizontal: (layoutParams.widgetWidth - width) / 2 }}>
      <View
        style={[
          styles.header,
          {
            height: headerHeight,
            marginStart: layoutParams.streams.header.width,
            marginEnd: layoutParams.streams.footer.width - Spacing.xs,
          },
        ]}
      >
        <StreamTitles header={header} accessibilityLabel={`stream-name-${title}`} />
        <RippleTouchable
          accessibilityLabel={`stream-see_all-${title}`}
          spokenLabel={`${t('mobile.See all')}, ${title}`}
          onPress={() => seeAll()}
          style={styles.seeAll}
        >
          <TypographyText typography="title_05" maxFontSizeMultiplier={MAX_STREAM_FONT_SCALE} color="accent">
            {t('mobile.See all')}
          </TypographyText>
        </RippleTouchable>
      </View>
      <CardStrip {...strip} title={title} cards={cards} layoutParams={layoutParams} onPressSeeAll={seeAll} />
    </View>
  );
});

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: Spacing.xs },
  seeAll: {
    minHeight: TOUCH_TARGET,
    justifyContent: 'center',
    paddingHorizontal: Spacing.xs,
    borderRadius: Radius.radius_default,
  },
});
