import type { CardItem } from './CardItem.types';

/** The button at a card's foot. */
export type CardAction =
  | { type: 'ELLIPSIS-VERT'; onPress: () => void }
  /** A ring that fills; a press stops what it shows. `progress` runs from 0 to 1. */
  | { type: 'PROGRESS-SPINNER'; progress: number; onPress: () => void }
  | { type: 'INDETERMINATE-SPINNER'; onPress: () => void };

export interface CardSubAction {
  type: 'CONTENT-DOWNLOADED' | 'INDETERMINATE-SPINNER';
}

export interface Currency {
  label?: string | undefined;
  symbol?: string | undefined;
}

/** What a card or a row shows of an item. */
export interface CardData {
  /** Its key in lists. */
  id: string;
  title: string;
  typeIcon: string;
  typeLabel: string;
  /** An address with what to show when nothing comes from there, or a picture of our own. */
  headerImage: { uri: string; fallback?: number } | number;
  /** The item itself, which presses report. */
  extraData: CardItem;
  cardAction?: CardAction | undefined;
  cardSubAction?: CardSubAction | undefined;
  disabled?: boolean | undefined;
  /** Of courses whose language the platform gives by its name; cards have room for the code. */
  language?: string | undefined;
  /** Of catalogue items. */
  currency?: Currency | undefined;
  isEcommerceActive?: boolean | undefined;
}
