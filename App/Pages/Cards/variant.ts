import type { CardData } from './CardData.types';
import type { CardItem } from './CardItem.types';

export interface VariantProps<Item extends CardItem = CardItem> {
  item: Item;
  data: CardData;
  width: number;
  onPress: () => void;
}

/** What every tile and row takes as it stands in the card's data. */
export const getContent = ({ data, width, onPress }: VariantProps) => ({
  width,
  onPress,
  title: data.title,
  headerImage: data.headerImage,
  typeIcon: data.typeIcon,
  typeLabel: data.typeLabel,
  cardAction: data.cardAction,
  cardSubAction: data.cardSubAction,
  disabled: data.disabled ?? false,
});
