import { memo, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { RippleTouchable } from 'App/Components/Buttons/RippleTouchable';
import { RemoteImage } from 'App/Components/Media/RemoteImage';
import { t } from 'App/I18n/i18n';
import { getDistance, scrollToDistance } from 'App/Pages/Layouts/stripScroll';
import { useViewableUri } from 'App/Platform/Files/useViewableUri';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Borders, Radius, Spacing } from 'App/Theme/Metrics';

import { CONTROL_GROUND } from './Counter';
import { getPages } from './deckRules';

const SIZE = { width: 45, height: 60 };
const STEP = SIZE.width + Spacing.xs;
/** Thumbnails drawn on either side of those in view. */
const SPARE = 4;

interface ThumbnailProps {
  index: number;
  uri: string | undefined;
  isCurrent: boolean;
  onPress: (index: number) => void;
}

const Thumbnail = memo(({ index, uri, isCurrent, onPress }: ThumbnailProps) => (
  <RippleTouchable
    theme="light"
    testID="slides-thumbnail"
    accessibilityLabel={`${t('test._TEST_PAGES')} ${index + 1}`}
    isCurrent={isCurrent}
    style={[styles.thumbnail, isCurrent ? { borderColor: ColorsHelper.get('color_icon_negative') } : styles.other]}
    onPress={() => onPress(index)}
  >
    <RemoteImage source={{ uri: useViewableUri(uri) }} retries={0} contentFit="contain" style={styles.picture} />
  </RippleTouchable>
));

interface ThumbnailsProps {
  count: number;
  getUri: (index: number) => string | undefined;
  currentIndex: number;
  /** The room that it has. */
  maxWidth: number;
  onThumbnailPress: (index: number) => void;
}

/** A strip of all pages that keeps the open one in view. Only those near the screen are drawn. */
export const Thumbnails = ({ count, getUri, currentIndex, maxWidth, onThumbnailPress }: ThumbnailsProps) => {
  const list = useRef<ScrollView>(null);
  const distance = useRef(0);
  const [first, setFirst] = useState(0);
  const length = count * STEP + Spacing.xs;
  const width = Math.min(maxWidth, length);
  const drawn = getPages(first - SPARE, first + Math.ceil(width / STEP) + SPARE, count);

  const show = (index: number) => {
    const middle = Spacing.xs + index * STEP + SIZE.width / 2;
    if (!list.current || (middle >= distance.current && middle <= distance.current + width)) return;
    const { height } = SIZE;
    scrollToDistance(list.current, Math.max(0, Math.min(middle - width / 2, length - width)), {
      contentSize: { width: length, height },
      layoutMeasurement: { width, height },
    });
  };
  const followPage = useEffectEvent(show);
  useEffect(() => followPage(currentIndex), [currentIndex]);

  return (
    <ScrollView
      ref={list}
      horizontal
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={32}
      style={[styles.strip, { width }]}
      onLayout={() => show(currentIndex)}
      onScroll={({ nativeEvent }) => {
        distance.current = getDistance(nativeEvent);
        setFirst(Math.floor(distance.current / STEP));
      }}
    >
      <View style={[styles.row, { width: length, paddingStart: Spacing.xs + (drawn[0] ?? 0) * STEP }]}>
        {drawn.map((index) => (
          <Thumbnail
            key={index}
            index={index}
            uri={getUri(index)}
            isCurrent={index === currentIndex}
            onPress={onThumbnailPress}
          />
        ))}
      </View>
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  strip: { flexGrow: 0, alignSelf: 'center', borderRadius: Radius.radius_default, backgroundColor: CONTROL_GROUND },
  row: { flexDirection: 'row', gap: Spacing.xs, paddingVertical: Spacing.xs },
  thumbnail: { ...SIZE, borderWidth: Borders.size_border_md, borderRadius: Spacing.xxs, backgroundColor: '#0006' },
  other: { borderColor: 'transparent', opacity: 0.5 },
  picture: { flex: 1 },
});
