import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { CardItem } from 'App/Pages/Cards/CardItem.types';
import { Spacing } from 'App/Theme/Metrics';

import { CardStrip } from './CardStrip';
import type { StreamData } from './LayoutModels.types';
import type { LayoutParams, StreamParams } from './layoutParams';

export interface StreamProps {
  stream: StreamData;
  maxCardsToRender: number;
  onPressCard: (item: CardItem) => void;
  layoutParams: LayoutParams;
  isPlaceholder: boolean;
}

interface StreamFrameProps extends StreamProps {
  size: StreamParams;
  head: ReactNode;
  /** Of the button that ends the head, whose text stands above the edge of the cards. */
  buttonPadding: number;
  onPressSeeAll: () => void;
  /** Below the cards. */
  children?: ReactNode;
}

/** A row of cards under its head. */
export const StreamFrame = ({
  stream: { header, cards },
  layoutParams,
  size,
  head,
  buttonPadding,
  children,
  ...strip
}: StreamFrameProps) => {
  const { widgetWidth, streams } = layoutParams;
  const place = {
    height: size.headerHeight,
    marginStart: streams.header.width,
    marginEnd: streams.footer.width - buttonPadding,
  };
  return (
    <View style={{ width: size.width, marginHorizontal: (widgetWidth - size.width) / 2 }}>
      <View style={[styles.head, place]}>{head}</View>
      <CardStrip {...strip} title={header.title} cards={cards} layoutParams={layoutParams} />
      {children}
    </View>
  );
};

const styles = StyleSheet.create({ head: { flexDirection: 'row', alignItems: 'center', gap: Spacing.xs } });
