import type { ReactNode } from 'react';

import type { FollowedStatus } from 'App/Mappers/Channels/records';
import type { ChannelNotification } from 'App/Mappers/Session/records';
import type { CardData } from 'App/Pages/Cards/CardData.types';
import type { CardItem } from 'App/Pages/Cards/CardItem.types';

/** A button above a widget's items; the dot tells that a choice is in force. */
export interface HeaderButton {
  onPress: () => void;
  showRedDot: boolean;
  disabled?: boolean | undefined;
}

export interface FilterHeaderProps {
  /** How many items are shown. */
  items?: number | undefined;
  /** How many the platform has. */
  totalItems?: number | undefined;
  /** What they are called after their number; "items" without it. */
  label?: string | undefined;
  filterHeader?: HeaderButton | undefined;
  categoriesHeader?: HeaderButton | undefined;
  /** Begins all ids for tests. */
  parentTestID?: string | undefined;
}

/** Present when there is a button for more. */
export interface LoadMoreData {
  onPressLoadMore: () => void;
  isLoading: boolean;
}

export interface ListedModel {
  filterHeaderProps?: FilterHeaderProps | undefined;
  loadMoreData?: LoadMoreData | undefined;
  /** Drawn when there is nothing to list. */
  renderEmptySlate: () => ReactNode;
  onEndReached?: (() => void) | undefined;
}

export interface GridLayoutModel extends ListedModel {
  cards: readonly CardData[];
  /** Changes whenever the cards do. */
  cardsUUID: string;
  /** Gets the item of the pressed card. */
  onPressCard: (item: CardItem) => void;
}

export interface ListLayoutModel extends ListedModel {
  listItems: readonly CardData[];
  /** Changes whenever the items do; the items themselves aren't compared. */
  listItemsUUID: string;
  onPressListItem: (item: CardItem) => void;
}

/** A titled row of cards, such as a channel or a catalogue. */
export interface StreamData {
  id: string;
  header: { title: string; subTitle?: string | undefined };
  cards: readonly CardData[];
  onPressSeeAll: (id: string) => void;
  // Of channels that can be followed:
  icon?: { font: string; color: string; background: string } | undefined;
  followedStatus?: FollowedStatus | undefined;
  notification?: ChannelNotification | undefined;
  /** The follow button doesn't answer. */
  disabled?: boolean | undefined;
  onPressFollow?: ((id: string, title: string) => void) | undefined;
  onPressUnfollowing?: ((id: string, title: string) => void) | undefined;
}

export interface StreamsLayoutModel extends ListedModel {
  streams: readonly StreamData[];
  /** Changes whenever the streams do. */
  streamsUUID: string;
  /** Longer rows end in a card that leads to all of them. */
  maxCardsToRenderForStream: number;
  onPressCard: (item: CardItem) => void;
}

export interface BoxLayoutModel {
  /** The box is as high as its content; otherwise as high as its picture. */
  fitToContent: boolean;
  background: { imageUrl?: string | undefined; color?: string | undefined };
  title?: string | undefined;
  subTitle?: string | undefined;
  textColor?: string | undefined;
  button?:
    | { text: string; textColor?: string | undefined; color?: string | undefined; onPress: () => void }
    | undefined;
  /** "SPACED": the texts at the top, the button at the bottom. */
  verticalAlign: 'SPACED' | 'CENTER';
  horizontalAlign: 'LEFT' | 'CENTER' | 'RIGHT';
  minHeight?: number | undefined;
  onPress?: (() => void) | undefined;
}

export interface HTMLLayoutModel {
  sourceHtml: string;
  /** A fixed height, in which the content scrolls. */
  height?: number | undefined;
  onPressLink: (event: unknown, href: string) => void;
}
