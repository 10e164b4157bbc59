import { startTransition, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { Card } from 'App/Pages/Cards/Card';
import type { CardData } from 'App/Pages/Cards/CardData.types';
import type { CardItem } from 'App/Pages/Cards/CardItem.types';
import { CardPlaceholder } from 'App/Pages/Cards/CardPlaceholder';
import { SeeAllCard } from 'App/Pages/Cards/SeeAllCard';

import type { LayoutParams } from './layoutParams';
import { STEP_BUTTON_SIZE, StepButton } from './StepButton';
import { getDistance, scrollToDistance } from './stripScroll';

/** How many cards stand for a row that is still to be drawn. */
const PLACEHOLDER_CARDS = 3;
const SHADOW = 8;

interface CardStripProps {
  title: string;
  cards: readonly CardData[];
  /** Longer rows show this many, and a card that leads to the rest. */
  maxCardsToRender: number;
  isPlaceholder: boolean;
  layoutParams: LayoutParams;
  onPressCard: (item: CardItem) => void;
  onPressSeeAll: () => void;
}

interface InView {
  first: number;
  last: number;
}

/** A row of cards that scrolls sideways. Cards further along are drawn when the learner comes near them. */
export const CardStrip = ({
  title,
  cards,
  maxCardsToRender,
  isPlaceholder,
  layoutParams,
  onPressCard,
  onPressSeeAll,
}: CardStripProps) => {
  const { card, streams, isBoxed, widgetWidth } = layoutParams;
  const { width, height } = card;
  const columns = streams.cardsForStream;
  const step = width + card.separator.width;
  const count = Math.min(cards.length, maxCardsToRender + 1, isPlaceholder ? PLACEHOLDER_CARDS : Infinity);

  const list = useRef<ScrollView>(null);
  const metrics = useRef<NativeScrollEvent>(undefined);
  /** Cards of which at least a half is in view. */
  const [visible, setVisible] = useState<InView>({ first: 0, last: columns - 1 });
  const [reach, setReach] = useState(columns + 1);
  const drawn = Math.min(count, Math.max(reach, columns + 1));

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    metrics.current = nativeEvent;
    const first = Math.round(getDistance(nativeEvent) / step);
    if (first === visible.first) return;
    setVisible({ first, last: first + columns - 1 });
    if (first + columns * 2 > reach) startTransition(() => setReach(first + columns * 2 + 1));
  };
  // One card of the old view stays in sight.
  const move = (by: number) => {
    const target = Math.min(visible.first + by, count - columns);
    if (list.current && count > columns) scrollToDistance(list.current, Math.max(target, 0) * step, metrics.current);
  };

  const drawEntry = (data: CardData, place: number) => {
    if (place >= maxCardsToRender) return <SeeAllCard key="see-all" width={width} onPress={onPressSeeAll} />;
    if (isPlaceholder) return <CardPlaceholder key={data.id} width={width} height={height} />;
    return <Card key={data.id} data={data} width={width} onPressCard={onPressCard} />;
  };
  return (
    <View style={{ height }}>
      <ScrollView
        ref={list}
        horizontal
        testID={`horizontal scrollview ${title}`}
        showsHorizontalScrollIndicator={false}
        snapToInterval={step}
        decelerationRate="normal"
        scrollEventThrottle={32}
        onScroll={onScroll}
        style={isBoxed && styles.boxedList}
        contentContainerStyle={[
          { columnGap: card.separator.width, paddingStart: streams.header.width, paddingEnd: streams.footer.width },
          isBoxed && styles.boxedContent,
        ]}
      >
        {cards.slice(0, drawn).map(drawEntry)}
        {drawn < count ? <View style={{ width: (count - drawn) * step - card.separator.width }} /> : null}
      </ScrollView>
      {isBoxed && !isPlaceholder ? (
        <View
          style={[styles.steps, { start: (streams.defaultStreamParams.width - widgetWidth) / 2, width: widgetWidth }]}
        >
          <View style={styles.step}>
            <StepButton isForward={false} visible={visible.first > 0} onPress={() => move(1 - columns)} />
          </View>
          <View style={styles.step}>
            <StepButton isForward visible={visible.last < count - 1} onPress={() => move(columns - 1)} />
          </View>
        </View>
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  // Room for the shadows of the outer cards.
  boxedList: { marginHorizontal: -SHADOW },
  boxedContent: { paddingStart: SHADOW, paddingEnd: SHADOW },
  steps: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  step: { width: STEP_BUTTON_SIZE, pointerEvents: 'box-none' },
});
